using Client.Gallery;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tests.Widgets;

public class GalleryTests
{
    [Test]
    public void ADialogOpensAndCloses()
    {
        using var host = new TestHost();
        WidgetGallery.Open(1);
        var dialog = Stage.FindAll<DialogFrame>(evenInactive: true).Single(frame => frame.Title.Text == "Really?");

        host.Click(FindKey("Open a dialog").Object);
        Assert.That((dialog.Object.ActiveSelf, dialog.Object.LocalScale.X < 1), Is.EqualTo((true, true)));
        host.Run(0.3f);
        Assert.That(dialog.Object.LocalScale.X, Is.EqualTo(1));

        host.Click(dialog.CloseKey.Object);
        host.Run(0.3f);
        Assert.That(dialog.Object.ActiveSelf, Is.False);
    }

    private static Key FindKey(string text) => Stage.FindAll<Key>().Single(key => key.Text == text);
}
