/*
 * Builds the parts of web requests, a POST with a JSON body and an encoded query string, without
 * sending anything.
 */
using System.Net.Http.Headers;
using System.Text;
using System.Web;

namespace QELLib.Assets;

public static class WebRequestHelper
{
    /// <summary>A request that somebody still has to send.</summary>
    public static HttpRequestMessage PostJson(string url, object? data) => new(HttpMethod.Post, url)
    {
        Content = new ByteArrayContent(JSON.ToByteArray(data)) { Headers = { ContentType = new MediaTypeHeaderValue("application/json") } },
    };

    /// <summary>
    /// The result brings its own question mark, so the address before it must not have one; no
    /// parameters give an empty text. The pairs a, 1 and b, "x y" become "?a=1&amp;b=x+y".
    /// </summary>
    public static string ToQueryString(IEnumerable<KeyValuePair<string, string>> parameters)
    {
        var query = new StringBuilder();
        foreach (var (key, value) in parameters)
            query.Append(query.Length == 0 ? '?' : '&').Append(HttpUtility.UrlEncode(key)).Append('=').Append(HttpUtility.UrlEncode(value));
        return query.ToString();
    }

    public static string ToQueryString(string field, string value) => ToQueryString([new(field, value)]);
}
