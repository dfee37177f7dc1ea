/*
 * Checks that templates can be copied without loss. One test searches the registered templates,
 * the screens and a specially built tree of widgets for faults; the other copies a single key and
 * uses the copy beside an independent key, to show that clicks, hover, lock and text belong to the
 * copy.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tests.Widgets;

public class TemplateTests : WidgetTest
{
    [Test]
    public void EveryTemplateIsWholeAndCopiesWell()
    {
        TemplateBook.Register();
        // Registered like the others, so that the fault search covers these widgets too.
        Templates.Register("every widget", BuildWidgets);
        Assert.That(string.Join("\n", Templates.FindFaults().Concat(ScreenBook.FindFaults())), Is.Empty);
    }

    [Test]
    public void ACopiedKeyWorksByItself()
    {
        var canvas = new SceneObject("canvas");
        canvas.Add<UiRect>();
        canvas.Add<HitReceiver>();
        canvas.Add<UiCanvas>();
        // The template's key sits in the middle and the original in the upper left corner, so the
        // pointer can be over the copy without touching the original.
        var template = Templates.Build(() => Key.Create(new SceneObject("template"), Tone.Green, "Buy").At(Alignment.MiddleCenter, 0, 0, 200, 50).Object.Root);
        var original = Key.Create(canvas, Tone.Green, "Original").At(Alignment.UpperLeft, 0, 0, 200, 50);
        var copy = template.Copy(canvas).GetFirstBelow<Key>()!;
        var clicks = 0;
        copy.Clicked.Add(() => clicks++);
        copy.Text = "Copy";

        Host.MoveTo(Host.PointOf(copy.Object));
        // Only the copy may take the hover picture; the original must keep its plain one.
        Assert.That((copy.Face.Sprite!.Name, original.Face.Sprite!.Name), Is.EqualTo(("key/Green/hover", "key/Green")));
        Host.Click(copy.Object);
        copy.LockReason = "Level 28";
        Host.Click(copy.Object);

        Assert.That(clicks, Is.EqualTo(2), "a locked key still explains");
        // The lock reason takes the place of the caption on screen, yet Text still returns "Copy",
        // so locking doesn't overwrite the key's own words.
        Assert.That((copy.Object.GetFirstBelow<Label>()!.Text, copy.Text, original.Text), Is.EqualTo(("Level 28", "Copy", "Original")));
    }

    /// <summary>
    /// Many widgets are put into a particular state, such as locked, chosen, pending or priced, so
    /// that the fault search sees more than freshly made ones.
    /// </summary>
    private static SceneObject BuildWidgets()
    {
        var root = new SceneObject("widgets");
        root.Add<UiRect>();
        Key.Create(root, Tone.Green, "Buy", "Truck").LockReason = "Level 28";
        Key.CreateSquare(root, Tone.Red, "Close").IsChosen = true;
        Key.CreateTall(root, Tone.Teal, "Map", "Map").ShowPrice("notes", "12", false);
        RoundKey.Create(root, "thing/milk").IsChosen = true;
        Badge.Create(Tab.Create(root, "Lorries", "Truck"), "3");
        Counter.Create(root, "thing/coin").Show("12", "more");
        Bar.Create(root, Tone.Gold, out _).Value = 0.5f;
        Bar.CreateSlider(root, Tone.Blue).Max = 10;
        Frame.Sheet(root, "Title", "Help").AddMainKey("OK").IsPending = true;
        Frame.Show(root);
        MilestoneTrack.Create(root, RewardTile.Create);
        OfferCard.Create(root).Clickable();
        CompanyRow.Create(root);
        VehicleBack.Create(root);
        Picker.CreateDropdown(root);
        ScrollArea.Create(root, isSideways: true);
        EffectPlayer.Create(Bubble.Create(root));
        NamePlate.CreateForTown(root);
        Switch.Create(root).Toggle.IsChecked = true;
        Field.Create(root, "Name", isMultiline: true).CharacterLimit = 12;
        ListFrame.Create(root, ListDirection.Right, 8, static spot => Card.Create(spot)).PerLine = 2;
        Ribbon.Create(Card.Create(root), Tone.Orange, "NEW");
        Pill.Create(DialogFrame.Create(root, "Shop", "Store").HeadExtra, "05:12");
        return root;
    }
}
