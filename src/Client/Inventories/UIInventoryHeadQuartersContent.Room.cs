/*
 * Checks whether things fit into the inventory and sells further levels. CheckInventoryCapacity
 * runs the caller's action at once if there is room; otherwise ExplainMissingRoom offers an
 * upgrade, or only explains at the highest level. That offer and the upgrade key both end in
 * BuyNextLevel, which takes the notes and then sends the new level. The questions share one
 * InfoPanel.
 */
using Client.Hud.Prompts;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Inventories;

// Whether something fits, and more shelves for notes. This works while the window is closed, too.
public sealed partial class UIInventoryHeadQuartersContent
{
    private static QelLibUIInfoPanel InfoPanel => QelLibUIManager.Instance.InfoPanel;
    /// <summary>
    /// Shows the gain and not the new total: capacities of 50 now and 60 at the next level give 10.
    /// It needs an Inventory.
    /// </summary>
    private Term UpgradeQuestion => Term.Of("General/INVENTORY_PURCHASE_PROMPT", Inventory!.GetUpgradeCapacity(1) - Inventory.GetUpgradeCapacity(0));

    /// <param name="onInventoryHasCapacity">Runs only if there is room now. After buying more the player asks again.</param>
    /// <param name="onEndSequence">Runs after that, or after the purchase.</param>
    /// <param name="count">The things that are to go in.</param>
    public void CheckInventoryCapacity(Action? onInventoryHasCapacity, Action? onEndSequence, int count = 1)
    {
        // A missing Inventory counts as no room. ExplainMissingRoom then returns at once, so
        // neither action runs.
        if (Inventory?.HasRoomFor(count) != true)
        {
            ExplainMissingRoom(onEndSequence);
            return;
        }

        onInventoryHasCapacity?.Invoke();
        onEndSequence?.Invoke();
    }

    /// <summary>
    /// Only the upgrade key carries onEndSequence. It does not run when the player cancels or when
    /// the highest level is reached.
    /// </summary>
    public void ExplainMissingRoom(Action? onEndSequence)
    {
        if (Inventory is null) return;

        if (Inventory.HasReachedMaxLevel)
        {
            AnalyticsManager.InventoryMaxReached();
            var ok = GetUIButton_OK(InfoPanel.Close, UniversalButtonType.Green);
            Ask("General/INVENTORY_NOTSPACE_TITLE", "General/INVENTORY_MAXCAP", "General/INVENTORY_DELETE_SPACE", [ok]);
        }
        else
        {
            AnalyticsManager.InventoryFull();
            Ask("General/INVENTORY_NOTSPACE_TITLE", "General/INVENTORY_NOTSPACE", UpgradeQuestion, GetUpgradeKeys(() => UpgradeForRoom(onEndSequence)));
        }
    }

    public void InventoryUpgrade()
    {
        if (!TryUpgradeInventory()) return;

        Ask("General/INVENTORY_PURCHASE", UpgradeQuestion, null, GetUpgradeKeys(() =>
        {
            // Hidden before paying, because too few notes may lead away to the shop on this path.
            InfoPanel.InstantHide();
            BuyNextLevel("InventoryPanel");
        }));
    }

    /// <summary>Whether there is a next level. It buys nothing.</summary>
    public bool TryUpgradeInventory() => Inventory is { HasReachedMaxLevel: false };

    /// <summary>The caller has paid.</summary>
    public void InventoryLevelUpgrade(SandboxData sandbox, string source)
    {
        // Both belong to the level being bought: a player at level 3 reports level 4 and the price
        // one step ahead.
        var (level, price) = (sandbox.Player!.InventoryLevel + 1, Inventory!.GetUpgradePrice(1));
        AnalyticsManager.InventoryUpgrade(source, level, price);
        sandbox.SendEvent.InventoryLevelUpgrade(level, price);
    }

    private static void Ask(Term title, Term text, Term? secondText, List<QelLibUIParamBase> buttons)
    {
        UIDialog.FinishAnyShow();
        InfoPanel.SetData(new()
        {
            Title = title,
            Content1 = text,
            Content2 = secondText,
            Icon = AssetManager.Instance.Graphic.GetIcon(IconNames.InventoryBoxIcon),
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons = buttons,
        });
        InfoPanel.Show();
    }

    /// <summary>
    /// The price on the key is read when the question is built; BuyNextLevel reads it again when
    /// paying.
    /// </summary>
    private List<QelLibUIParamBase> GetUpgradeKeys(Action upgrade) =>
    [
        GetUIButton_Cancel(InfoPanel.Close, UniversalButtonType.Yellow),
        GetUIButton_Upgrade(upgrade, Inventory!.GetUpgradePrice(1), UniversalButtonType.Green),
    ];

    /// <summary>Too few notes don't lead away to the shop here: a reward is waiting for its answer.</summary>
    private void UpgradeForRoom(Action? onEndSequence)
    {
        // Checked without paying. Returning here leaves the question open, so the player can still
        // cancel it.
        if (!PlayerData.Client!.CouldPayNotes(Inventory!.GetUpgradePrice(1)))
        {
            UIPromptManager.Prompt(
                Texts.Translate("General/NOT_ENOUGH_HC_TITLE"), updatePos: false, UIPrompt.MoveDirection.Up,
                showDuration: 0.5f, fadeDuration: 0.25f, moveAmount: Vector2.Zero, UIPromptManager.DefaultFontSize);
            return;
        }

        // The purchase comes before onEndSequence, so that whatever follows starts after the
        // payment and with the question closed.
        BuyNextLevel("NotEnoughSpacePrompt");
        InfoPanel.Hide();
        onEndSequence?.Invoke();
    }

    private void BuyNextLevel(string source)
    {
        // The level is tested first, so no notes are taken when there is no next one. The upgrade
        // is sent only if the payment succeeds.
        if (TryUpgradeInventory() && PlayerData.Client!.TryPayNotes(Inventory!.GetUpgradePrice(1), ""))
            InventoryLevelUpgrade(SandboxData.Client!, source);
    }
}
