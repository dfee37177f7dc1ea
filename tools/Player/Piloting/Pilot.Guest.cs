namespace Player.Piloting;

public sealed partial class Pilot
{
    private Guest? _guest;

    /// <summary>A second player on the same server, with a real client in a process of its own. Time passes for both together.</summary>
    /// <param name="company">The level of his grown company; none for a new player without the guided start.</param>
    public Guest Invite(int? company)
    {
        if (_guest is not null) throw new InvalidOperationException("There is a guest already");
        return _guest = new(this, OwnServer!, company);
    }
}
