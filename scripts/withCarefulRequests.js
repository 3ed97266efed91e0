// What the phones' network layers must not do by themselves.
// - Keep replies on the disk, where the card's PIN and the balances would lie in clear.
// - Send an order twice. Android sends a request again when the connection breaks, also one that the server has carried
//   out: a customer would pay twice. Requests without a body are still repeated.
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const { replaceCode } = require('./replaceCode');

const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink
`;

// Given a context, the builder would add a cache.
const FACTORY = `
    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        OkHttpClientProvider.createClientBuilder()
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
const ANDROID_START = 'super.onCreate()';
const IOS_START = '    let delegate = ReactNativeDelegate()\n';

module.exports = (config) =>
  withAppDelegate(
    withMainApplication(config, (project) => {
      replaceCode(project, FIRST_IMPORT, FIRST_IMPORT + IMPORTS);
      replaceCode(project, ANDROID_START, ANDROID_START + FACTORY);
      project.modResults.contents += BODY;
      return project;
    }),
    (project) => replaceCode(project, IOS_START, `    URLCache.shared.diskCapacity = 0\n${IOS_START}`),
  );
