using Client.Interface.Controls;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Contracts;

/// <summary>A card for each slot. Whenever it is shown, it asks for offers to fill the empty ones.</summary>
public sealed class UIContractsView : Component, IRestrictedUIElement
{
    public UILevelRestrictedElement TabRestrictedElement = null!;
    public UIContractSlotElement SlotTemplate = null!;

    public List<UIContractSlotElement> Cards { get; } = [];

    public int AllowedLevel => Parameters.Current.ContractUnlockLevels[0];
    public bool IsRestricted => (PlayerData.Client?.LevelInfo.Level ?? 0) < AllowedLevel;
    public string RestrictedName => Texts.Translate("General/CONTRACTS_TEXT");

    public static UIContractsView Create(Spot page, UILevelRestrictedElement tabLock)
    {
        var row = Part.Row(page, "contracts", Frame.Gap).Filling().StretchingChildren();
        var card = UIContractSlotElement.Create(row).Wide(0).Stretching().Hidden();
        return row.Object.Add(new UIContractsView { TabRestrictedElement = tabLock, SlotTemplate = card });
    }

    public void Init()
    {
        Cards.Clear();
        SlotTemplate.ShowEach(ContractManager.GetSlots(SandboxData.Client), (card, slot) =>
        {
            card.InitSlot(slot);
            Cards.Add(card);
        });
        TabRestrictedElement.Set(this);
    }

    public void Check()
    {
        foreach (var card in Cards)
        {
            if (card.CanGetNew) card.Create();
            card.Refresh();
        }
    }

    public void Refresh()
    {
        // A hidden view is drawn anew when it comes into sight.
        if (IsActiveAndEnabled) Cards.ForEach(static card => card.Refresh());
    }

    /// <summary>Gives previews a contract.</summary>
    /// <param name="company">The company whose slot is filled.</param>
    /// <param name="slot">Which one.</param>
    /// <param name="share">How much of it is done; none for one that is only offered.</param>
    internal static InGameContract AddSample(SandboxData company, int slot, float? share)
    {
        var choice = ContractManager.GetAvailable(company.Player!, company);
        var offer = choice[slot * (choice.Count - 1) / 2];
        var contract = ContractManager.CreateContract(company, new() { Contract = offer, EntityID = ContractManager.FindTargetID(company, offer) })!;
        (contract.IsAccepted, contract.CompletedCount) = (share is not null, (int)(contract.MaxCount * (share ?? 0)));
        return company.ContractSlots[slot].IgContract = contract;
    }

    protected override void OnCreated() => AdManager.OnRewardedAvailabilityChanged += OnAdsChanged;
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= OnAdsChanged;
    protected override void OnEnabled() => Check();
    protected override void OnLanguageChanged() => Refresh();

    private void OnAdsChanged(bool areAvailable) => Refresh();
}
