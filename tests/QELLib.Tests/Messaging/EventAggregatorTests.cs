/*
 * Tests which subscribers EventAggregator reaches for a message type and its base, and what
 * happens when subscriptions end.
 */
using QELLib.Messaging;

namespace QELLib.Tests.Messaging;

public class EventAggregatorTests
{
    private class News : IMessage;
    private class BigNews : News;

    [Test]
    public void MessagesReachSubscribersOfTheirTypeAndItsBases()
    {
        var hub = new EventAggregator();
        var heard = new List<string>();
        // The flag decides whether messages published as a derived type are heard too.
        hub.Subscribe<BigNews>(_ => heard.Add("big"), false);
        hub.Subscribe<News>(_ => heard.Add("exact"), false);
        var all = hub.Subscribe<News>(_ => heard.Add("all"), true);

        hub.Publish(new BigNews());
        Assert.That(heard, Is.EqualTo((string[])["big", "all"]));

        heard.Clear();
        // The type argument counts, not the object's class, so the BigNews subscriber stays
        // silent.
        hub.Publish<News>(new BigNews());
        Assert.That(heard, Is.EqualTo((string[])["exact", "all"]), "the declared type counts");

        heard.Clear();
        all.Dispose();
        // The listed types are spared: "exact" survives, the BigNews subscription goes.
        hub.ClearAllSubscriptions([typeof(News)]);
        hub.Publish(new News());
        hub.Publish(new BigNews());
        Assert.That(heard, Is.EqualTo((string[])["exact"]));
    }

    [Test]
    public void LeavingDuringAMessageDoesNotSkipOthers()
    {
        var hub = new EventAggregator();
        var heard = 0;
        ISubscription<News> first = null!;
        // The handler removes itself while the message is being delivered, and the second
        // subscriber must still be called.
        first = hub.Subscribe<News>(_ => first.Dispose(), false);
        hub.Subscribe<News>(_ => heard++, false);

        hub.Publish(new News());

        Assert.That(heard, Is.EqualTo(1));
    }
}
