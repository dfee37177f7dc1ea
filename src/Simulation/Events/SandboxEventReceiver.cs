using Simulation.Model;

namespace Simulation.Events;

/// <summary>What the other end has done. Each kind of message has a public method that takes its packet and mostly bears its name.</summary>
public partial class SandboxEventReceiver(SandboxData sandbox) : SandboxDataAffiliate(sandbox);
