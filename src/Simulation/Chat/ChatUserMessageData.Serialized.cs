namespace Simulation.Chat;

public partial class ChatUserMessageData
{
    public class Serialized : ChatMessageData.SerializedBase
    {
        public string Message = "";

        /// <summary>The ID of the author.</summary>
        public string Profile = "";
    }
}
