/*
 * Stacks one contract element per slot and a badge with the number of pending contracts. Create
 * makes the elements hidden; InitializeElements must follow to bind them to the sandbox's slots,
 * after which UpdateAvailableCount alone can renew the badge.
 */
using Client.Contracts;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Model;
using Simulation.Players;

namespace Client.Spare;

/// <summary>The accepted contracts one below the other, with a mark for the offers that wait.</summary>
public sealed class UIContractsButton : Component
{
    public Badge AvailableCountText = null!;
    public List<UIContractElement> Elements = [];

    public static UIContractsButton Create(Spot parent)
    {
        var column = Part.Column(parent, "contracts", 12).Wide(320).StretchingChildren();
        var elements = Enumerable.Range(0, Parameters.ContractSlotCount).Select(_ => UIContractElement.Create(column).High(190).Hidden());
        return column.Object.Add(new UIContractsButton { Elements = [.. elements], AvailableCountText = Badge.Create(column) });
    }

    public void InitializeElements()
    {
        if (!Parameters.Current.ContractsEnabled) Object.SetActive(false);
        if (!Parameters.Current.ContractsEnabled || SandboxData.Client is not { Player: { } player } sandbox) return;

        // With no slot unlocked the whole column disappears.
        Object.SetActive(ContractManager.GetCounts(player, sandbox).Unlocked > 0);
        // Zip stops at the shorter of the two lists. The condition is passed as a function, so
        // that it reads the slot's contract when it is asked, not now.
        foreach (var (element, slot) in Elements.Zip(sandbox.ContractSlots)) element.SetData(slot, () => slot.IgContract is { IsAccepted: true });
        UpdateAvailableCount();
    }

    public void UpdateAvailableCount() => AvailableCountText.Count = ContractManager.GetPendingCount(PlayerData.Client, SandboxData.Client);
}
