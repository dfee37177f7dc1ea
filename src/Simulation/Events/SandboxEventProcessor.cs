using Simulation.Model;

namespace Simulation.Events;

/// <summary>The effects of an event at both ends: on the client when it tells the server, on the server when it hears of it.</summary>
public sealed partial class SandboxEventProcessor(SandboxData sandbox) : SandboxDataAffiliate(sandbox);
