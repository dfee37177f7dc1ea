/*
 * Opens sample pages that build the spare controls and HUD pieces with fixed data. The Preview
 * attribute names each page. The pages share no fields: a page first sets up a screen or some
 * sample state, then creates its parts on it, and last calls the methods that fill or show them,
 * because several parts start hidden or empty.
 */
using Client.Alliances.Projects;
using Client.Gallery;
using Client.Hud;
using Client.Hud.Offers;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Spare;

/// <summary>Previews of parts that only tests and these pages use.</summary>
internal static class SparePreviews
{
    [Preview("spare-controls")]
    private static void ShowControls()
    {
        var content = ControlPreviews.OpenSheet("UI/TAB_GAMEPLAY", "Cog").Content;
        var tabs = Part.Box(content, "tabs").High(50);
        var pages = new[] { ControlPreviews.AddLine(content), ControlPreviews.AddLine(content) };
        UITabSystem.Create(tabs, new(TabDesignTypes.Transport, pages[0].Object), new(TabDesignTypes.Fuel, pages[1].Object)).Filling();
        // Tuple assignments run from left to right, so Max is already 100 when Value becomes 60.
        var volume = SliderUI.Create(pages[0]).slider;
        (volume.Max, volume.Value) = (100, 60);
        UIQuadButton.Create(pages[0], ButtonDesign.Default, IconNames.SettingsHUDIcon).Sized(64, 64);
        SpriteButton.Create(pages[0], TextureNames.StudioLogoSprite).Sized(64, 64);
        ValuedConfirmElement.Create(pages[1], "General/BUY_TEXT", "notes").Sized(300, 56).SetElement(() => { }, 40, "General/TAP_TO_CONFIRM");

        var sentence = TextStyle.Body.WriteLines(content).High(60);
        sentence.Object.Add(new Label_Lxt { label = sentence, sheet = "Tips", key = "TIP_05" });
    }

    /// <summary>What other screens could show of the HUD.</summary>
    [Preview("spare-hud-pieces")]
    private static void ShowHudPieces()
    {
        const float key = 80;
        ResourceUIHandler.ShowBoosted();
        var column = Part.Column(ResourceUIHandler.Instance, "pieces", 40).Centered(320, 600);
        var boosters = UIBoosterHolder.Create(column);
        UIEventHUDElement.Create(Part.Box(column, "event").Wide(key).High(key));
        UIJobsContractsHUDElement.Create(Part.Box(column, "jobs").Wide(key).High(key)).Init();
        UIContractsButton.Create(column).InitializeElements();
        // The booster lines are created hidden; only this call reads the player's boosters and
        // reveals those that run.
        boosters.UpdateElements();
    }

    [Preview("spare-offer")]
    private static void ShowChosenOffer()
    {
        // Single demands exactly one bundle element below the screen, active or not; none or two
        // would throw. Its parent is the column that receives the offer slot.
        var column = Sample.Screen<ResourceUIHandler>().Object.GetBelow<UIBundleElement>(evenInactive: true).Single().Object.Parent!;
        var slot = OfferSlot.Create<UISegmentedOfferHUDElement>(column, "Hud/OFFER");
        slot.SetData([Sample.ChosenOffer()]);
        slot.Show();
    }

    [Preview("spare-project-key")]
    private static void ShowProjectKey()
    {
        ProjectPreviews.BeginTask(ProjectPreviews.BeginWeek());
        var key = UIAlliancesHUDElement.Create(Canvases.For(ScreenOrder.Dialogs)).Centered(96, 96);
        // Init arms the timed update, UpdateTime fills the time plate without waiting for the
        // first tick, and the setter lights the badge.
        key.Init();
        key.UpdateTime();
        key.HasLeftOrJoined = true;
    }

    [Preview("spare-popup")]
    private static void ShowBlockingPopup()
    {
        Sample.Interface();
        var popup = UIBlockingPopup.Create(Canvases.For(ScreenOrder.Messages));
        popup.SetContents("General/CONNECTION_PROBLEM_TITLE", "General/CONNECTION_PROBLEM_TEXT");
        popup.Show();
    }
}
