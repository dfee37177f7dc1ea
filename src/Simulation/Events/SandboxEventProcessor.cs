using Simulation.Model;

namespace Simulation.Events;

/// <summary>What both ends do when something happened: the client when it tells the server, the server when it hears of it.</summary>
public sealed partial class SandboxEventProcessor(SandboxData sandbox) : SandboxDataAffiliate(sandbox);
