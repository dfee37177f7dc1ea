/*
 * Opens and closes the gallery's dialog by clicks, with Host.Run letting the scale animation pass
 * before the checks that follow it.
 */
using Client.Gallery;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Tests.Widgets;

public class GalleryTests : WidgetTest
{
    [Test]
    public void ADialogOpensAndCloses()
    {
        WidgetGallery.ShowKeys();
        var dialog = Stage.FindAll<DialogFrame>(evenInactive: true).Single(frame => frame.Title.Text == "Really?");

        Host.Click(FindKey("Open a dialog").Object);
        // Straight after the click the dialog is active but not yet at full scale.
        Assert.That((dialog.Object.ActiveSelf, dialog.Object.LocalScale.X < 1), Is.EqualTo((true, true)));
        Host.Run(0.3f);
        Assert.That(dialog.Object.LocalScale.X, Is.EqualTo(1));

        Host.Click(dialog.CloseKey.Object);
        Host.Run(0.3f);
        Assert.That(dialog.Object.ActiveSelf, Is.False);
    }

    /// <summary>
    /// Single throws when no key or more than one bears the text.
    /// </summary>
    private static Key FindKey(string text) => Stage.FindAll<Key>().Single(key => key.Text == text);
}
