/*
 * Adds the type of a UI reminder to a text ID.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads;

public sealed class UIReminderParam : IDParam<string>
{
    public Parameters.UIReminderType UIReminderType;
}
