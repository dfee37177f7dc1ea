using Engine.Scenes;
using Simulation.Contracts.Actions;
using Simulation.Places;

namespace Client.Overlays.Rewards;

/// <summary>Shows what a town pays for an order, in groups of bubbles that are used again and again.</summary>
public sealed class OverlayRequestRewardHandler : Component
{
    private const int RewardPoolCount = 5;

    /// <summary>Runs once, when the next group has ended.</summary>
    public Action? OnFinished;

    private readonly List<CityOverlayReward> _activeRewards = [];
    private readonly Queue<CityOverlayReward> _pooledRewards = [];

    /// <summary>Something hangs over a town that the player doesn't have yet.</summary>
    public bool IsPaying => _activeRewards.Count > 0;

    /// <summary>Grants a reward that reaches the player's next level at once, after those that hang over towns: the celebration takes over.</summary>
    public void CollectCityRequest(TransportableRequest request)
    {
        var (city, player, playerXP) = ((CityData)request.Facility, request.Facility.Sandbox.Player!, request.XPValueForPlayer());
        var isLevelReached = player.LevelInfo.NextLevel is not null
            && player.Experience + _activeRewards.Sum(static shown => shown.PlayerXPReward.Owed) + playerXP >= player.LevelInfo.Experience;

        // whoever collects one order after the other doesn't wait for the bubbles of the last
        foreach (var shown in _activeRewards.FindAll(shown => isLevelReached || shown.City == city)) shown.Finish();

        var cityXP = request.XPValueForCity();
        if (isLevelReached)
        {
            city.Experience += cityXP;
            player.Coins += request.GetSCValue();
            player.Experience += playerXP;
            return;
        }

        var reward = GetRewardObject();
        _activeRewards.Add(reward);
        reward.Show(request, city);
        if (CountsForContract(city, cityXP)) city.Experience += reward.CityXPReward.Take();
    }

    /// <summary>The caller grants them; their bubbles hang there and fly off all the same.</summary>
    public int TakeCoins() => _activeRewards.Sum(static shown => shown.CoinsReward.Take());

    public CityOverlayReward GetRewardObject() => _pooledRewards.TryDequeue(out var idle) ? idle : CreateReward();

    public void AddRewardToPool(CityOverlayReward reward)
    {
        _pooledRewards.Enqueue(reward);
        if (!_activeRewards.Remove(reward)) return;

        (var listener, OnFinished) = (OnFinished, null);
        listener?.Invoke();
    }

    protected override void OnStart()
    {
        for (var i = 0; i < RewardPoolCount; i++) AddRewardToPool(CreateReward());
    }

    /// <summary>On the server the town grows at once, and a contract may begin or end while the rewards hang there.</summary>
    private static bool CountsForContract(CityData city, int experience) =>
        city.LevelInfo.NextLevel is { } next && city.Experience + experience >= next.RequiredXP
        && city.Sandbox.ContractSlots.Exists(static slot => slot.IgContract?.Contract?.ActionData is CityLevelUpData);

    private CityOverlayReward CreateReward() => Templates.Load(CityOverlayReward.TemplateName)!.Copy(Object).Get<CityOverlayReward>()!;
}
