/*
 * Shows the ship on the left side of the seaport panel and lets the player browse those that are
 * available. ChooseShip settles _viewedShip, which the deals on the right go by too: the ship in
 * the viewed dock comes first, then the one already viewed, then the first available.
 * SetViewedShip sets the picture and the keys, and UpdateTexts the figures. Browse changes the
 * ship itself and has the panel drawn anew.
 */
using Client.EntityDialogs;
using Client.Overlays;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Harbour;
using Simulation.Localization;

namespace Client.Harbour;

// The left side: the ship in the dock, or the one that would take the next deal.
public sealed partial class UISeaportPanel
{
    private const string NoFigure = "-";

    public Button ShipSelectorLeftButton = null!, ShipSelectorRightButton = null!, ShipRefuelButton = null!, ShipUpgradeButton = null!;
    public Image ShipIcon = null!;
    public SceneObject ShipLevelParent = null!;
    public Label ShipLevelLabel = null!, ShipName = null!;
    public Label ShipCargoValue = null!, ShipPassengerValue = null!, ShipSpeedValue = null!, ShipLoadUnloadValue = null!, ShipFuelStatus = null!;
    public Sprite NoShipPlaceholder = new("sign/Ferry");

    private List<ShipData> _availableShips = [];
    private ShipData? _viewedShip;

    /// <summary>An empty dock offers it again.</summary>
    private ShipData? _previouslyViewedShip;

    public void SetNextShip() => Browse(1);
    public void SetPrevShip() => Browse(-1);

    public void ViewShip()
    {
        if (_viewedShip?.ClientScript is { } view) UIOverlayManager.Instance.ShowDialog(view, UIDataDialogBase.Context.Normal);
    }

    public void RefuelShip()
    {
        if (_viewedShip is { CanRefuel: true } ship) new ShipRefuelSlider(ship, Refresh).Show();
    }

    private void Browse(int step)
    {
        // An empty list has no last ship, and the remainder below would divide by zero.
        if (_availableShips.Count == 0) return;

        var place = _availableShips.IndexOf(_viewedShip!) + step;
        // Wraps at both ends: with 3 ships, a step on from place 2 gives 3 % 3 = 0, and a step
        // back from 0 gives -1, which picks the last. A ship that isn't in the list has place -1,
        // so a step on leads to the first.
        _viewedShip = _previouslyViewedShip = place < 0 ? _availableShips[^1] : _availableShips[place % _availableShips.Count];
        ShowAnew();
    }

    private void UpdateBrowsing(bool isOffered)
    {
        foreach (var arrow in (Button[])[ShipSelectorLeftButton, ShipSelectorRightButton])
        {
            Allow(arrow, _availableShips.Count > 1);
            arrow.SetActive(isOffered);
        }
    }

    private void ChooseShip()
    {
        _availableShips = Port.Sandbox.ShipList.FindAll(static ship => ship.IsAvailable);
        // Looks in the new list rather than keeping _viewedShip, so a ship that is no longer
        // available gives way to the first that is.
        var chosen = _availableShips.Find(ship => ship == _viewedShip) ?? _availableShips.FirstOrDefault();
        SetViewedShip(Port.GetShipOnDock(_lastViewedTab) ?? chosen);
    }

    private void SetViewedShip(ShipData? ship)
    {
        _viewedShip = ship;
        Port.RefreshTradeDeals(ship);

        // Also true without a ship or a voyage, since null fails the inner pattern; the two keys
        // therefore test the ship as well.
        var isAtHome = ship?.Voyage is not { IsStarted: true };
        Allow(ShipUpgradeButton, ship is { CanUpgrade: true } && isAtHome);
        Allow(ShipRefuelButton, ship is { CanRefuel: true } && isAtHome);
        ShipLevelParent.SetActive(ship is not null);
        (ShipIcon.Sprite, ShipIcon.Alpha) = (ship?.GetIcon() ?? NoShipPlaceholder, ship is null ? 0.4f : 1);
    }

    public void UpdateTexts()
    {
        if (_viewedShip is not { } ship)
        {
            ShipName.Text = Texts.Translate("General/NO_SHIP_SELECTED_INFO");
            // The level label keeps its old text, which doesn't show, as SetViewedShip hides its
            // parent when there is no ship.
            ShipCargoValue.Text = ShipPassengerValue.Text = ShipSpeedValue.Text = ShipLoadUnloadValue.Text = ShipFuelStatus.Text = NoFigure;
            return;
        }

        ShipName.Text = ship.TypeInfo.GetLocalizedName();
        ShipLevelLabel.Text = LocalizationHelper.FormatInt(ship.Level);
        ShipCargoValue.Text = LocalizationHelper.FormatInt(ship.CargoCapacity);
        ShipPassengerValue.Text = LocalizationHelper.FormatInt(ship.PassengerCapacity);
        ShipSpeedValue.Text = Term.Of("General/ATTRIBUTE_NAME_KNOTS_PER_HOUR", ship.KnotsPerHour).Text;
        ShipLoadUnloadValue.Text = ship.LoadUnload.ToStringLocalizedReadableShortPartial();
        ShipFuelStatus.Text = ship.GetFuelStatus();
    }
}
