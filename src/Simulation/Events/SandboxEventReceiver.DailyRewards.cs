/*
 * Receives the messages of the ad, calendar, consecutive, progressive and shop reward tracks and
 * of the developer gifts. Each handler names the payload type of its message and passes the packet
 * to Read, on both sides alike, without touching the player or answering. The type argument is
 * what a maintainer must keep right, since it has to match what the sender puts into that message.
 */
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;

namespace Simulation.Events;

/// <summary>The client's tracks never follow a message, and the server's do by rules of its own.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>
    /// The claim has a payload of its own, while the other two ad messages carry just an ID.
    /// </summary>
    public void AdDailyRewardsClaimed(SimulationDataPacket packet) => Read<AdRewardParam>(packet);
    public void AdDailyRewardsGenerated(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void AdDailyRewardsUnlocked(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void CalendarDailyRewardAdvanced(SimulationDataPacket packet) => Read<TimestampParam>(packet);
    /// <summary>
    /// A calendar claim brings a timestamp beside the ID. On the consecutive track it is the
    /// redeemed message that has this shape, and its claim brings the ID alone.
    /// </summary>
    public void CalendarDailyRewardClaimed(SimulationDataPacket packet) => Read<IDTimestampParam<int>>(packet);
    public void CalendarDailyRewardReclaimed(SimulationDataPacket packet) => Read<IDFlagParam>(packet);
    /// <summary>
    /// NoDataParam stands for a message whose arrival is all it says.
    /// </summary>
    public void CalendarDailyRewardsGenerated(SimulationDataPacket packet) => Read<NoDataParam>(packet);
    public void CalendarMarkRewardAsClaimed(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ConsecutiveDailyRewardAdvanced(SimulationDataPacket packet) => Read<TimestampParam>(packet);
    public void ConsecutiveDailyRewardClaimed(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ConsecutiveDailyRewardRedeemed(SimulationDataPacket packet) => Read<IDTimestampParam<int>>(packet);
    public void ConsecutiveDailyRewardsGenerated(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ConsecutiveMarkRewardAsClaimed(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ProgressiveDailyRewardAdvanced(SimulationDataPacket packet) => Read<TimestampParam>(packet);
    public void ProgressiveDailyRewardClaimed(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ProgressiveDailyRewardsGenerated(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void ProgressiveMarkRewardAsClaimed(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    /// <summary>
    /// The shop track's messages carry no ID: advancing and generating bring a timestamp, and
    /// claiming brings no data.
    /// </summary>
    public void ShopDailyRewardAdvanced(SimulationDataPacket packet) => Read<TimestampParam>(packet);
    public void ShopDailyRewardClaimed(SimulationDataPacket packet) => Read<NoDataParam>(packet);
    public void ShopDailyRewardGenerated(SimulationDataPacket packet) => Read<TimestampParam>(packet);
    /// <summary>
    /// Both gift messages share one payload type, so a change to it touches both.
    /// </summary>
    public void DeveloperGiftClaimed(SimulationDataPacket packet) => Read<DeveloperGiftParam>(packet);
    public void DeveloperGiftUnClaimed(SimulationDataPacket packet) => Read<DeveloperGiftParam>(packet);
}
