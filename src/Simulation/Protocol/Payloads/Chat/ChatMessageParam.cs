/*
 * Carries a text and the chat that it belongs to.
 */
namespace Simulation.Protocol.Payloads.Chat;

public sealed class ChatMessageParam : ParamBase
{
    public required string Chat;
    public required string Message;
}
