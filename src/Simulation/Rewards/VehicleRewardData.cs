using Simulation.Model;

namespace Simulation.Rewards;

public struct VehicleRewardData
{
    public string? Type;

    /// <summary>The look of the vehicle. None, or the text "None", is the plain type.</summary>
    public string? Variant;

    public int Level;
    public int Amount;

    /// <summary>The client numbers the vehicles, so the server waits for its events.</summary>
    public readonly void Reward(SandboxData sandbox)
    {
        if (sandbox.IsClient) Create(sandbox);
    }

    /// <summary>The other end hears of each vehicle.</summary>
    public readonly void Create(SandboxData sandbox)
    {
        for (var i = 0; i < Amount; i++) sandbox.SendEvent.VehicleCreate(Type!, Variant == "None" ? null : Variant, Level);
    }
}
