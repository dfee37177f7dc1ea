using Simulation.Catalog;

namespace Client.Tutorial.Modules;

/// <summary>The words of a step.</summary>
public sealed partial class Dialog : StepComponent
{
    public List<DialogData> Datas = [];
    public bool OverrideSettings;
    public DialogSettings Settings = new();

    public enum CharacterClipType { None, Female_1, Female_2, Female_3, Female_4, Female_5, Male_1, Male_2, Male_3, Male_4, Male_5 }

    public struct DialogData
    {
        /// <summary>The term of the line.</summary>
        public string? Key;
        public Character Character;
        public CharacterPose Position;

        /// <summary>Nobody has a voice.</summary>
        public CharacterClipType Clip;
    }
}
