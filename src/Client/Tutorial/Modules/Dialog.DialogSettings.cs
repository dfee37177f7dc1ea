namespace Client.Tutorial.Modules;

public sealed partial class Dialog
{
    public enum DialogWidth { Long, Medium, Short }

    public sealed class DialogSettings
    {
        /// <summary>Seconds until it goes on by itself. Only those below 0.1 count.</summary>
        public float TextAppearDuration;

        /// <summary>The words cover the screen and end by clicks alone.</summary>
        public bool RequireInput;
        public string? ActionID;
        public DialogWidth Width;
    }
}
