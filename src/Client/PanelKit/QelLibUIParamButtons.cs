/*
 * Makes the records from which panels and menus build their keys. The plain makers lead down to
 * GetUIButton_Text, GetDeleting or GetPriced, which join a term, an action and the animator that
 * GetAnimator finds for the type. No key exists after such a call: a panel later copies the
 * record's template and binds the record to the copy. Ad keys differ, since their click reads two
 * static fields that GetUIButton_Ads has set.
 */
using Client.Inventories;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Pictures;
using Engine.Running;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.PanelKit;

/// <summary>The keys that panels and menus are given again and again.</summary>
public static class QelLibUIParamButtons
{
    // The reason of the ad key that was made last: it counts for all.
    private static RewardedPlacement _rewardPlacement;
    /// <summary>
    /// Set together with the placement and read only when the answer about ads arrives, so the two
    /// must change as a pair.
    /// </summary>
    private static Action? _rewardOnClick;

    /// <summary>
    /// Static fields would carry the last reward, and all that its closure holds, across a reload;
    /// the registered reset drops both.
    /// </summary>
    static QelLibUIParamButtons() => Statics.AtReload(static () => (_rewardPlacement, _rewardOnClick) = (default, null));

    public static QelLibUISimpleButtonParam GetUIButton_Text(Term text, Action? onClick, UniversalButtonType type) =>
        new() { ButtonText = text, OnButtonClick = onClick, Animator = GetAnimator(type) };

    public static QelLibUISimpleButtonParam GetUIButton_Next(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/NEXT_TEXT", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_OK(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/OK_TEXT", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_UseNow(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/INVENTORY_USE_BTN", onClick, type);

    /// <summary>
    /// For deeds that report success as a bool. The result is dropped, so the key behaves the same
    /// whether the deed worked or not.
    /// </summary>
    public static QelLibUISimpleButtonParam GetUIButton_UseNow(Func<bool> onClick, UniversalButtonType type) =>
        GetUIButton_UseNow(IgnoreResult(onClick), type);

    public static QelLibUISimpleButtonParam GetUIButton_Claim(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/CLAIM_TEXT", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_UseALL(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/INVENTORY_USEALL_BTN", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_Cancel(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/CANCEL_TEXT", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_Understand(Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text("General/UNDERSTAND_TEXT", onClick, type);

    /// <summary>
    /// Goes through GetDeleting, so that Enter does not press it even as the first key of its
    /// panel.
    /// </summary>
    public static QelLibUISimpleButtonParam GetUIButton_Delete(Action? onClick, UniversalButtonType type) =>
        GetDeleting("General/INVENTORY_DELETE_BTN", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_DeleteALL(Action? onClick, UniversalButtonType type) =>
        GetDeleting("General/INVENTORY_DELETEALL_BTN", onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_ImageText(string spriteTag, Term text, Action? onClick, UniversalButtonType type) =>
        GetUIButton_TextImageText("", spriteTag, text, onClick, type);

    public static QelLibUISimpleButtonParam GetUIButton_TextImage(Term text, string spriteTag, Action? onClick, UniversalButtonType type) =>
        GetUIButton_TextImageText(text, spriteTag, "", onClick, type);

    /// <summary>
    /// The three pieces are joined inside the function given to Term.Of, not at this call. A tag
    /// between two texts therefore lands in the middle of one caption, and the two makers above
    /// leave one side blank.
    /// </summary>
    public static QelLibUISimpleButtonParam GetUIButton_TextImageText(Term text1, string spriteTag, Term text2, Action? onClick, UniversalButtonType type) =>
        GetUIButton_Text(Term.Of(() => $"{text1}{spriteTag}{text2}"), onClick, type);

    /// <summary>
    /// Makes a priced record, whose caption goes into ButtonTextKey and whose price is kept apart
    /// from the words.
    /// </summary>
    public static QelLibUIButtonIAPParam GetUIButton_Upgrade(Action? onClick, int price, UniversalButtonType type) =>
        GetPriced("General/UPGRADE_TEXT", onClick, price, type);

    public static QelLibUIButtonIAPParam GetUIButtonIAP_Buy(Action? onClick, int price, UniversalButtonType type) =>
        GetPriced("General/BUY_TEXT", onClick, price, type);

    public static QelLibUIButtonIAPParam GetUIButtonIAP_OK(Action? onClick, int price, UniversalButtonType type) =>
        GetPriced("General/OK_TEXT", onClick, price, type);

    /// <summary>
    /// The tooltip and the time span are optional and are passed on as null when left out.
    /// </summary>
    public static QelLibUIContextButtonParam GetUIButton_Context(
        Term text, Action? onClick, Sprite? icon, UniversalButtonType type, string? toolTip = null, QelTimespan? timespan = null) =>
        new() { ButtonText = text, OnButtonClick = onClick, Icon = icon, Animator = GetAnimator(type), Tooltip = toolTip, Timespan = timespan };

    /// <param name="onClick">The reward.</param>
    /// <param name="onFailedAd">Runs instead when there is no reward to give.</param>
    /// <param name="placement">The reason to watch the film.</param>
    /// <param name="type">The type of the key.</param>
    public static QelLibUIButtonAdParam GetUIButton_Ads(Action? onClick, Action? onFailedAd, RewardedPlacement placement, UniversalButtonType type)
    {
        (_rewardPlacement, _rewardOnClick) = (placement, onClick);
        // With a reward, the click asks AdManager whether ads are waived and goes on in AdsResult.
        // Without one, the click is onFailedAd itself and AdManager is not asked. The static
        // lambda captures nothing, which is why the reward has to travel through the field.
        return new()
        {
            ButtonText = PlayerData.Client is { HasNoAdsSubscription: true } ? "General/GET_NOW" : "General/WATCH_AD_TEXT",
            OnButtonClick = onClick is null ? onFailedAd : static () => AdManager.CheckForNoAdsAndResolve(AdsResult),
            Placement = placement,
            Animator = GetAnimator(type),
        };
    }

    private static void AdsResult(bool hasNoAds)
    {
        // The field is null after a reload or when the latest ad key had no reward; then there is
        // nothing to give and no film is shown.
        if (_rewardOnClick is not { } reward) return;

        if (hasNoAds)
        {
            // A player without ads gets the reward at once, yet the event is still sent with the
            // placement, as for a watched film. Otherwise ShowRewarded receives the reward and
            // decides when to run it.
            SandboxData.Client?.SendEvent.PlayerRewardedAdWatched(_rewardPlacement);
            reward();
        }
        else AdManager.ShowRewarded(_rewardPlacement, reward);
    }

    /// <summary>
    /// None gives null, which leaves the key in the tone of its template.
    /// </summary>
    private static AnimationController? GetAnimator(UniversalButtonType type) =>
        type == UniversalButtonType.None ? null : ObjectParams.Current.GetButtonAnimator(type);

    /// <summary>
    /// Deletes makes TakesEnter false; apart from that the record equals one from GetUIButton_Text.
    /// </summary>
    private static QelLibUISimpleButtonParam GetDeleting(Term text, Action? onClick, UniversalButtonType type) =>
        new() { ButtonText = text, OnButtonClick = onClick, Animator = GetAnimator(type), Deletes = true };

    private static QelLibUIButtonIAPParam GetPriced(Term text, Action? onClick, int price, UniversalButtonType type) =>
        new() { ButtonTextKey = text, OnButtonClick = onClick, Price = price, Animator = GetAnimator(type) };

    private static Action IgnoreResult(Func<bool> call) => () => call();

    public static class Inventory
    {
        /// <summary>Makes a key that acts only if the inventory has room, which otherwise says so itself.</summary>
        public static QelLibUISimpleButtonParam GetUIButton_InventoryUseLater(Action? onClick)
        {
            // Looked up once, when the record is made; the click later uses this same inventory
            // panel.
            var shelves = UIHeadquartersPanel.Current?.InventoryHq;
            var key = GetUIButton_Text("Inventory/KEEP", () => shelves?.CheckInventoryCapacity(onClick, null), UniversalButtonType.None);
            // True only if the inventory panel exists and has no inventory. ReplaceButtons then
            // filters the record out, so no key is made. If there is no panel at all, the pattern
            // does not match and the key stays.
            key.IsLeftOut = shelves is { Inventory: null };
            return key;
        }

        public static QelLibUISimpleButtonParam GetUIButton_InventoryUseLater(Func<bool> onClick) => GetUIButton_InventoryUseLater(IgnoreResult(onClick));
    }
}
