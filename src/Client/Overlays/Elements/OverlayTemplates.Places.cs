/*
 * Builds the overlays of towns, factories, warehouses, bus stops, gas stations, decorations and
 * the alliance office. Each method fills the column above the thing, then adds the label if there
 * is one, then the action keys, and returns the object from Finish. The label has to come before
 * the first use of Keys: that row is made on first use and takes its distance from whether a label
 * exists by then. Behaviour parts are added to the objects they drive and get their labels and
 * images here.
 */
using Client.EntityDialogs;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Views.Buildings;
using Client.Views.Towns;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Overlays.Elements;

// Towns, and what the player builds.
internal static partial class OverlayTemplates
{
    private const UIOverlaySubName.NameSource PlayerBuilding = UIOverlaySubName.NameSource.PlayerBuilding;

    [Template($"overlay/{nameof(CityScript)}")]
    private static SceneObject BuildCity()
    {
        // A town is wide, so its cargo begins 17 metres behind the middle and its label 19 before
        // it, against 11 and 9 by default.
        var overlay = new OverlayTemplate<UIOverlayCity, UIOverlayPositionParentCity>(new() { OverlayOffset = Vector3.Zero }, 17, 19);
        UIOverlaySubRequestHandlerCity.Create(overlay.Above);
        // The plate that AddLabel returns is made for a town here, which AddExperience counts on.
        AddExperience(overlay.AddLabel(UIOverlaySubName.NameSource.City));
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(Facility)}")]
    private static SceneObject BuildFacility()
    {
        var overlay = new OverlayTemplate<UIOverlayFacility, UIOverlayPositionParentFacility>(new() { OverlayOffset = Vector3.Zero });
        UIOverlaySubAdvice.Create(overlay.Above);
        // The three problem marks share a row and so take up one place in the column, however many
        // are shown.
        var problems = OverlayLayout.Row(overlay.Above, "problems");
        AddProblem(problems, FactoryProblem.MissingRoad, "Overlays/PROBLEM_NO_ROAD");
        AddProblem(problems, FactoryProblem.DropOff, "Overlays/PROBLEM_DROP_OFF");
        AddProblem(problems, FactoryProblem.PickUp, "Overlays/PROBLEM_PICK_UP");
        // One object serves the finish key, its click and the request handler below, so it is made
        // before them and must stay the same one.
        var levelUp = new UIOverlaySubFacilityLevelUp();
        AddFinishKey(overlay.Above, levelUp, "Overlays/FINISH", levelUp.CompleteLevelUp);
        UIOverlaySubTimerFacility.Create(overlay.Above);
        UIOverlaySubRequestHandlerFacility.Create(overlay.Above, levelUp);
        RecipeRow.Create(overlay.Above);
        UIOverlaySubExportMiniHandlerFacility.Create(overlay.Above);

        // Before the keys: with a label the key row is set 38 lower, without one it stays at 0,
        // and this is settled when Keys is first read.
        overlay.AddLabel(UIOverlaySubName.NameSource.Facility, new UIOverlaySubLevelFacility());
        AddKey(Normal, key => key.InvestInFactory);
        AddKey(Move, key => key.MoveFactory);
        return overlay.Finish();

        // The caller names the click method through a function, because the part it belongs to is
        // only made in here.
        void AddKey(UIDataDialogBase.Context context, Func<UIOverlaySubFacilityDialogButton, Action> action)
        {
            var key = CreateActionKey(overlay.Keys, context);
            var shield = OverlayLayout.LevelLock(key);
            // The part switches this shield on and writes the level into it whenever the key is
            // shown but not yet usable.
            var part = new UIOverlaySubFacilityDialogButton { ContextToUse = context, LevelParent = shield.Object, LevelText = shield.Number };
            // Add returns the part, and the action picks its method: for the move key that is
            // MoveFactory on this very part.
            key.Calling(action(key.Object.Add(part)));
        }
    }

    [Template($"overlay/{nameof(Warehouse)}")]
    private static SceneObject BuildWarehouse()
    {
        var overlay = new OverlayTemplate<UIOverlayWarehouse, UIOverlayPositionParentWarehouse>(new());
        var problems = OverlayLayout.Row(overlay.Above, "problems");
        UIOverlaySubWarehouseProblem.Create(problems, WarehouseProblem.MissingRoad, "Overlays/PROBLEM_NO_ROAD");
        UIOverlaySubWarehouseProblem.Create(problems, WarehouseProblem.DropOff, "Overlays/PROBLEM_DROP_OFF");
        UIOverlaySubWarehouseProblem.Create(problems, WarehouseProblem.PickUp, "Overlays/PROBLEM_SHELF_EMPTY");
        overlay.Element.ExportHandler = UIOverlaySubExportHandlerWarehouse.Create(overlay.Above);
        overlay.Element.MiniExportHandler = UIOverlaySubExportMiniHandlerWarehouse.Create(overlay.Above);
        overlay.AddLabel(PlayerBuilding, new UIOverlaySubLevelWarehouse());
        // The order of the contexts is the order of the keys in the row.
        foreach (var context in (UIDataDialogBase.Context[])[Normal, Move, Remove])
            UIOverlaySubWarehouseDialogButton.Create(overlay.Keys, context);
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(BusStop)}")]
    private static SceneObject BuildBusStop()
    {
        var overlay = new OverlayTemplate<UIOverlayBusStop, UIOverlayPositionParentBusStop>(new(), 7, 7);
        UIOverlaySubExportHandlerBusStop.Create(overlay.Above);
        // The resident count is placed in what the small export handler returns, not in the column
        // itself.
        UIOverlaySubResidentCount.Create(UIOverlaySubExportMiniHandlerBusStop.Create(overlay.Above));
        overlay.AddLabel(PlayerBuilding, new UIOverlaySubLevelBusStop());
        foreach (var context in (UIDataDialogBase.Context[])[Normal, Move, Remove])
        {
            var key = CreateActionKey(overlay.Keys, context);
            var part = key.Object.Add(new UIOverlaySubBusStopDialogButton { ContextToUse = context });
            // The normal and the remove key both open the dialog, and their ContextToUse tells it
            // which one was meant.
            key.Calling(context == Move ? part.MoveBusStop : part.OpenDialog);
        }
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(GasStation)}")]
    private static SceneObject BuildGasStation()
    {
        var overlay = new OverlayTemplate<UIOverlayGasStation, UIOverlayPositionParentGasStation>(new());
        overlay.Above.Spacing = 4;
        var marker = Marker.Create(overlay.Above, Tone.Purple, "GasStation");
        // The element keeps the clickable marker as its icon, and a click on it goes to
        // WorldSelect.
        overlay.Element.IconObject = marker.Clickable(overlay.Element.WorldSelect, OverlayLayout.Growth).Object;
        AddLevelPicture(overlay.Above, new UIOverlaySubLevelIconGasStation());
        // The picture is fixed, so its image is discarded; only the number goes on to the part
        // that counts the fuel.
        OverlayLayout.Tag(overlay.Above, "thing/fuel", Tone.Navy, out _, out var stock)
            .Object.Add(new UIOverlaySubFuelCountGasStation { CountLabel = stock });

        overlay.AddLabel(PlayerBuilding, new UIOverlaySubLevelGasStation());
        foreach (var context in (UIDataDialogBase.Context[])[Refill, Normal, Move, Remove])
        {
            var key = CreateActionKey(overlay.Keys, context);
            var part = key.Object.Add(new UIOverlaySubGasStationDialogButton { ContextToUse = context });
            // Refill also ends in OpenDialog, with its own context. Only the move key takes
            // another way.
            key.Calling(context switch { Refill => part.RefuelGasStation, Move => part.MoveGasStation, _ => part.OpenDialog });
        }
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(PlaceableBuilding)}")]
    private static SceneObject BuildDecoration()
    {
        var overlay =
            new OverlayTemplate<UIOverlayPlaceableBuilding, UIOverlayPositionParentPlaceableBuilding>(new() { OverlayOffset = Vector3.Zero });
        // This sets the label that the key row below allows for, and hides the star, as a
        // decoration has no level.
        overlay.AddName(PlayerBuilding);

        var move = CreateActionKey(overlay.Keys, Move);
        move.Calling(move.Object.Add<UIOverlaySubPlaceableBuildingDialogButton>().Relocate);
        // This key gets no Calling of its own. Its click runs through the confirming element, to
        // which the part hands Stash in SetOverlay; wiring Stash here too would skip the second
        // click.
        var stash = OverlayLayout.ActionKey(overlay.Keys, Tone.Blue, "Overlays/PUT_AWAY", "PackageDown");
        stash
            .Object.Add(new UIOverlaySubPlaceableBuildingDialogButton { ConfirmElement = TwoClickTarget.Attach(stash.Button, new ConfirmElement()) });
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(AllianceOffice)}")]
    private static SceneObject BuildAllianceOffice()
    {
        var overlay = new OverlayTemplate<UIOverlayAllianceOffice, UIOverlayPositionParentAllianceOffice>(new());
        UIOverlaySubRequestHandlerAllianceOffice.Create(overlay.Above);
        // There is no label on this overlay, so the key row starts at 0 and not 38 lower.
        var open = OverlayLayout.ActionKey(overlay.Keys, Tone.Blue, "Alliance/ALLIANCE_TEXT", "Handshake");
        open.Calling(open.Object.Add<UIOverlaySubAllianceOfficeDialogButton>().OpenAlliancesPanel);
        var move = CreateActionKey(overlay.Keys, Move);
        move.Calling(move.Object.Add(new UIOverlaySubAllianceOfficeDialogButton { ContextToUse = Move }).MoveAllianceOffice);
        return overlay.Finish();
    }

    private static void AddProblem(Spot row, FactoryProblem problem, Term explanation)
    {
        // Named after its problem, which tells the three marks apart in the scene.
        var place = Part.Add<Touchable>(row, $"{problem}").Sized(44, 44).WithTooltip(explanation);
        place.Object.Add(new UIOverlaySubFacilityProblem { Problem = problem, Touchable = place });
    }

    /// <summary>
    /// The plate must have an experience bar with a filled image and an experience text. The
    /// exclamation marks check nothing at run time, so a plate without them fails here or in the
    /// part.
    /// </summary>
    private static void AddExperience(NamePlate plate)
    {
        var bar = plate.Experience!;
        // This paler bar is moved to the front of the child list, ahead of the bar's own fill, and
        // fills from the left.
        var ahead = Part.Panel(bar, "bar/gold").Filling().Tinted(Color.White.WithAlpha(0.45f));
        (ahead.Object.SiblingIndex, ahead.FillMethod) = (0, FillMethod.FromLeft);
        var sparks = Part.Box(bar, "sparks").Centered(0, 0).Object;
        // Emission starts switched off, and the enabler on the same object is handed to the
        // experience part. At a rate of 16 and a lifetime of 0.7, about 11 sparks are alive at
        // once.
        sparks.Add(new ParticleSystem { Sprite = new("solid/Star/gold"), Emission = false, Rate = 16, Speed = 70, Radius = 60, Lifetime = 0.7f, Size = 16 });
        // The part gets all that it changes from here, so a new element on the plate has to be
        // passed in as well.
        bar.Object.Add(new UIOverlaySubCityExperience
        {
            ExperienceSlider = bar,
            ExperienceShadowImage = ahead,
            ExperienceForegroundImage = bar.Fill!.Get<Image>()!,
            LevelText = plate.Level.Number,
            ExperienceValueText = plate.ExperienceText!,
            MaxedColor = Palette.Sunshine,
            ParticleEnabler = sparks.Add<ChildParticleEnabler>(),
        });
    }
}
