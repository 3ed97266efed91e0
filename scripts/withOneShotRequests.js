// Has Android send each order once. Its network layer sends a request again by itself when the connection breaks, also
// one that the server has carried out: a customer would pay twice. Requests without a body are still repeated.
const { withMainApplication } = require('expo/config-plugins');

const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink
`;

const FACTORY = `
    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        OkHttpClientProvider.createClientBuilder(applicationContext)
          .addInterceptor { chain ->
            val request = chain.request()
            val body = request.body?.let { OneShotBody(it) }
            chain.proceed(request.newBuilder().method(request.method, body).build())
          }
          .build()
      }
    )`;

const BODY = `
/** A body that the network layer never sends again by itself. */
private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun isOneShot() = true
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
`;

const FIRST_IMPORT = 'import com.facebook.react.PackageList\n';
const START = 'super.onCreate()';

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    for (const place of [FIRST_IMPORT, START]) {
      if (!contents.includes(place)) throw new Error(`The native project has no ${place.trim()}.`);
    }
    project.modResults.contents =
      contents.replace(FIRST_IMPORT, FIRST_IMPORT + IMPORTS).replace(START, START + FACTORY) + BODY;
    return project;
  });
