/*
 * Gives every saved line its time, from which ChatData restores the order.
 */
namespace Simulation.Chat;

public abstract partial class ChatMessageData
{
    public abstract class SerializedBase
    {
        public Timestamp Timestamp;
    }
}
