/*
 * Carries a chat's identifier together with the text for it.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ChatMessageParam : ParamBase
{
    public required string Chat;
    public required string Message;
}
