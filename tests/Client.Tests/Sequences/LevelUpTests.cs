/*
 * Checks that earned levels are held back until the game is loaded, and then complete through the
 * main thread's queue, are announced to the server and unlock an area.
 */
using Client.Sequences;
using Client.Startup;
using Client.Tests.Country;
using Simulation;
using Simulation.Protocol;

namespace Client.Tests.Sequences;

public class LevelUpTests
{
    [Test]
    public void NewLevelsWaitForTheWorldThenReachTheServerAndOpenTheirAreas()
    {
        using var quillow = new Quillow(level: 1);
        MainThreadUtils.UpdateRunQueue.Clear();    // other tests leave work behind
        Presenters.Players = new PlayerPresenter();
        var next = quillow.World.Areas.Find(area => !area.Unlocked)!;
        while (quillow.Player.LevelInfo.Level < next.GetUnlockLevel() - 2) quillow.Player.LevelUp();
        // The player stands two levels short of the area's unlock level, and this sum pays for
        // just those two.
        quillow.Player.Experience = quillow.Player.LevelInfo.Experience + quillow.Player.LevelInfo.NextLevel!.Experience;
        Assert.That(next.Unlocked, Is.False, "the game is still loading");

        GameLoader.State = GameLoader.LoadingState.Loaded;
        quillow.Player.TryBeginLevelUpSequence();
        Assert.That(CountLevelUps(), Is.Zero, "the event that brought the experience goes first");
        // The level-ups complete while the queue is run, so their packets are counted after these
        // frames and not right after the call.
        for (var frame = 0; frame < 3; frame++) MainThreadUtils.UpdateStatic();

        Assert.That((next.Unlocked, quillow.Player.LevelInfo.Level), Is.EqualTo((true, next.GetUnlockLevel())));
        Assert.That(CountLevelUps(), Is.EqualTo(2));

        int CountLevelUps() => quillow.World.PacketQueueOut.Count(packet => packet.Type == nameof(SimulatonDataPacketTypes.PlayerLevelUpCompleted));
    }
}
