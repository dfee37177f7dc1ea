using Simulation.Model;

namespace Player.Piloting;

public sealed partial class Pilot
{
    private Guest? _guest;
    private (SandboxData World, int Sent)? _passedOn;

    /// <summary>A second player on the same server, with a real client in a process of its own. Time passes for both together.</summary>
    /// <param name="company">The level of his grown company; none for a new player without the guided start.</param>
    public Guest Invite(int? company)
    {
        if (_guest is not null) throw new InvalidOperationException("There is a guest already");
        return _guest = new(this, OwnServer!, company);
    }

    /// <summary>Passes on a deed that may change the other player's world, such as a booster: at both ends before the same step.</summary>
    private void LetOtherHear()
    {
        var isAlone = _guest is null && OwnServer is not null;
        if (isAlone || !IsOpen || !Match.HasWorld || _passedOn == (World, World.PacketQueuePointerOut)) return;

        _passedOn = (World, World.PacketQueuePointerOut);
        Command("step 0");
    }
}
