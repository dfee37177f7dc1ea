/*
 * Shows a chosen item and carries out its use or removal. CountUsable says how many units can be
 * used now, which blocks the use key at zero and limits the slider. OnUse and OnDelete choose
 * between a plain question and the slider, whose buttons end in Use or in the Delete of the base
 * class. Use hides the question, applies the units one by one and resets the selection.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Players;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Inventories;

/// <summary>The card of an item. One unit is used or deleted after a question, several with a slider.</summary>
public sealed class UIInventoryDescItem : UIInventoryDescEntry<InventoryItem>
{
    public Label Description = null!;
    public PictureRow FacilityTransportables = null!;

    private static QelLibUISliderPanel SliderPanel => QelLibUIManager.Instance.SliderPanel;

    public static UIInventoryDescItem Create(Spot card)
    {
        var face = new UIInventoryDescItem();
        var details = face.Furnish(card, "General/INVENTORY_USE_BTN");
        face.Description = TextStyle.Sentence.WriteLines(details, alignment: Alignment.MiddleCenter);
        face.FacilityTransportables = PictureRow.Create(details, 84);
        // Show later fetches this provider and the tooltip target from the key, so both have to be
        // attached here.
        face.CollectButton.WithTooltip(new InventoryUseBtnTextProvider());
        return face;
    }

    protected override void Show(UIInventoryHeadQuartersContent hq, InventoryItem entity)
    {
        base.Show(hq, entity);
        // Null for anything but a facility, and also for a facility whose info is not found. The
        // description is then shown in place of the row of goods.
        var facility = (entity as FacilityItem)?.FindFacilityInfo();
        Icon.Show(entity.GetImage(), entity.GetTone());
        Description.Say(Term.Of(entity.GetDescription)).SetActive(facility is null);
        FacilityTransportables.SetActive(facility is not null);
        if (facility is not null)
            FacilityTransportables.Show(facility.Production.Select(static cargo => ObjectParams.Current.GetTransportableSprite(cargo.Type)));

        // Decides three things: whether the key works, whether its tooltip explains why not, and
        // whether a facility may be deleted.
        var isBlocked = CountUsable(entity) < 1;
        CollectButton.Button.Interactable = !isBlocked;
        CollectButton.Get<UITooltipTarget>()!.Enabled = isBlocked;
        CollectButton.Get<InventoryUseBtnTextProvider>()!.Reason = IsNeedless(entity) ? "Inventory/NEEDLESS_NOW" : "General/LIMIT_REACHED_TEXT";
        // A factory is too precious to throw away, unless it would only take up a shelf.
        DeleteButton.Button.Interactable = facility is null || isBlocked;
    }

    protected override void OnUse(InventoryItem entity)
    {
        // Buildings skip the slider even when stacked, since CountUsable allows at most one of
        // them at a time.
        if (entity.StackAmount == 1 || entity is BuildingItem) AskToUseOne(entity);
        else AskToUseSeveral(entity);
    }

    protected override void OnDelete(InventoryItem entity)
    {
        if (entity.StackAmount == 1) AskToDeleteOne(entity, entity.Describe(), entity.GetImage());
        else AskToDeleteSeveral(entity);
    }

    /// <summary>
    /// The first arm that fits wins. Drivers and tokens are counted against the room left for them,
    /// a needless booster gives 0, a building gives 1 or 0 depending on whether it can be placed,
    /// and everything else its whole stack.
    /// </summary>
    private static int CountUsable(InventoryItem item) => item switch
    {
        DriverItem drivers => GetDriverItemMaxUsability(drivers),
        PlayerTokenItem tokens => CountTokensToUse(tokens),
        _ when IsNeedless(item) => 0,
        BuildingItem building => building.CanBePlaced(SandboxData.Client!) ? 1 : 0,
        _ => item.StackAmount,
    };

    private static bool IsNeedless(InventoryItem item) => item is BoosterItem booster && booster.IsNeedless(PlayerData.Client!);

    /// <summary>
    /// The added 1 still allows a unit exactly at the limit. With a maximum of 50, 45 drivers and 5
    /// extra ones, the room is 1, and an item worth 5 gives Ceiling(1 / 5) = 1. One driver more
    /// makes the room 0 and blocks the key.
    /// </summary>
    private static int GetDriverItemMaxUsability(DriverItem item)
    {
        var player = PlayerData.Client!;
        return CountToFill(Parameters.Current.MaxAllowedDrivers - player.DriverCount - player.ExtraDrivers + 1, item);
    }

    private static int CountTokensToUse(PlayerTokenItem item)
    {
        // Only the room it reports is used here.
        PlayerData.Client!.CheckTokenLimit(int.MaxValue, PlayerToken.TokenType.Voyage, out var room);
        // With a room of 25 and a value of 10, a stack of 4 gives Ceiling(2.5) = 3, and a stack of
        // 2 gives 2. A value of 0 gives 0 without dividing, and a negative room gives zero or
        // less, which Show treats as blocked.
        return CountToFill(room, item);
    }

    /// <summary>The last unit may go beyond the limit.</summary>
    private static int CountToFill(int room, InventoryItem item) =>
        item.GetValue() == 0 ? 0 : Math.Min(item.StackAmount, (int)MathF.Ceiling((float)room / item.GetValue()));

    /// <summary>
    /// Adds the pictures and the range to a question whose texts and buttons come from the caller.
    /// The minimum is 1, but 0 when most is 0, so that it does not exceed the maximum.
    /// </summary>
    private static void AskHowMany(InventoryItem item, int most, UniversalButtonType handle, QelLibUISliderParam question)
    {
        (question.Icon, question.SliderPaddleIcon) = (item.GetImage(), ObjectParams.Current.GetButtonSliderPaddle(handle));
        (question.SliderMin, question.SliderMax) = (Math.Min(1, most), most);
        SliderPanel.SetData(question);
        SliderPanel.Show(HUDFlags.TopPanel, HUDDisplayInfo.State.Shown);
    }

    private void AskToUseOne(InventoryItem item)
    {
        // A facility is placed rather than used, so both title and text differ.
        var isFacility = item is FacilityItem;
        Ask(
            isFacility ? "General/PLACE_TEXT" : "General/INVENTORY_USEBOOSTER",
            isFacility ? Term.Of(item.GetName) : Term.Of("General/INVENTORY_USE", item.Describe()),
            item.GetImage(),
            [GetUIButton_Cancel(InfoPanel.Close, UniversalButtonType.Yellow), GetUIButton_UseNow(() => Use(item, 1, InfoPanel), UniversalButtonType.Green)]);
    }

    private void AskToUseSeveral(InventoryItem item)
    {
        // Taken once, when the question opens. The button for all uses this same number, and Use
        // stops by itself if fewer units are left by then.
        var most = CountUsable(item);
        AskHowMany(item, most, UniversalButtonType.Green, new()
        {
            TitleKey = "General/INVENTORY_USEBOOSTERS",
            HeaderKey = Term.Of("General/INVENTORY_USEMULTIPLE", item.Describe()),
            SubHeaderKey = item switch
            {
                DriverItem => Term.Of("General/INVENTORY_MAXDRIVERS", Parameters.Current.MaxAllowedDrivers),
                BoostAllRoadsItem => Term.Of("General/INVENTORY_BOOSTER_EXTEND"),
                _ => null,
            },
            SimpleButtonLeft = GetUIButton_Cancel(SliderPanel.Close, UniversalButtonType.Yellow),
            SimpleButtonMiddle = GetUIButton_UseALL(() => Use(item, most, SliderPanel, isSilent: true), UniversalButtonType.Green),
            SimpleButtonRight = GetUIButton_UseNow(() => Use(item, SliderPanel.GetCurrentValue, SliderPanel), UniversalButtonType.Green),
        });
    }

    /// <summary>
    /// The whole stack may go, whatever CountUsable says, so the slider runs up to StackAmount. The
    /// button for all reads the stack again when clicked.
    /// </summary>
    private void AskToDeleteSeveral(InventoryItem item) => AskHowMany(item, item.StackAmount, UniversalButtonType.Red, new()
    {
        TitleKey = "General/INVENTORY_DELETEITEMS",
        HeaderKey = Term.Of("General/INVENTORY_DELETEMULTIPLE_INFO_PARAMS_0", item.Describe()),
        SimpleButtonLeft = GetUIButton_DeleteALL(() => Delete(item, item.StackAmount, SliderPanel), UniversalButtonType.Red),
        SimpleButtonMiddle = GetUIButton_Delete(() => Delete(item, SliderPanel.GetCurrentValue, SliderPanel), UniversalButtonType.Red),
        SimpleButtonRight = GetUIButton_Cancel(SliderPanel.Close, UniversalButtonType.Yellow),
    });

    /// <summary>
    /// Applies up to count units and ends early once the item is no longer held. The button for all
    /// passes isSilent, which leaves out the sound of the reward.
    /// </summary>
    private void Use(InventoryItem item, int count, UIDialog question, bool isSilent = false)
    {
        // First, for a placement or a new level wants the screen for itself.
        question.InstantHide();
        // Looked up before the loop, while the item is still as it was chosen; the sound after the
        // loop needs it.
        var reward = item.FindReward();
        for (var i = 0; i < count && IsHeld(item); i++) UseSelectedItem(item);

        AnalyticsManager.InventoryItemUsed(item.GetHashID(), count);
        if (reward is not null && !isSilent) AudioManager.Current?.PlayOneShot(reward.GetClip());
        ResetSelection();
    }

    /// <summary>One unit; the item tells the server what is left of it.</summary>
    private void UseSelectedItem(InventoryItem item)
    {
        item.Use();
        if (item.HasRewardContainerData()) item.AttractionEffect(Icon.Object);
    }
}
