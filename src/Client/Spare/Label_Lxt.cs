using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Spare;

/// <summary>Shows a term of the texts, and shows it anew when the player changes the language.</summary>
public sealed class Label_Lxt : Component
{
    [Optional] public Label? label;
    public bool translateOnEnable = true;
    public bool translateOnLanguageChange = true;

    /// <summary>The category of the term, and its name within it.</summary>
    public string sheet = "";
    public string key = "";

    /// <summary>Names in square brackets are replaced by the values below.</summary>
    public bool useDynamicTextReplace;
    public SerializableDictionary<string, string> dynamicKeyValuePairs = [];

    private string Term => $"{sheet}/{key}";

    public void TranslateLabel()
    {
        var text = TextReplace.ProcessFormatTags(Texts.Translate(Term));
        // the values come last, so that nothing in them acts as a tag of ours; and a player may have written them
        if (useDynamicTextReplace) text = TextReplace.ProcessDynamicText(text, dynamicKeyValuePairs.Select(WithoutTags));
        label!.Text = text.Length > 0 ? text : $"No Lxt found [{Term}]";
    }

    public void ReloadLabelText() => TranslateLabel();

    public void SetLabel(string sheet, string key, bool reloadLabelText = true)
    {
        (this.sheet, this.key) = (sheet, key);
        if (reloadLabelText) TranslateLabel();
    }

    public void SetDynamicLabel(string sheet, string key, IEnumerable<KeyValuePair<string, string>> keyValuePairs, bool reloadLabelText = true)
    {
        dynamicKeyValuePairs = [];
        foreach (var (name, value) in keyValuePairs) dynamicKeyValuePairs.Add(name, value);
        useDynamicTextReplace = true;
        SetLabel(sheet, key, reloadLabelText);
    }

    public void DisableDynamicTextReplace() => useDynamicTextReplace = false;

    private static KeyValuePair<string, string> WithoutTags(KeyValuePair<string, string> pair) => new(pair.Key, TextSanitizer.EscapeTags(pair.Value));

    protected override void OnCreated()
    {
        if (label.IsAlive()) return;
        label = Get<Label>();
        Log.Warning($"Label:{Object.Name} has no reference to its text");
    }

    protected override void OnEnabled()
    {
        if (translateOnEnable) TranslateLabel();
        if (translateOnLanguageChange) Texts.Changed += TranslateLabel;
    }

    protected override void OnDisabled()
    {
        if (translateOnLanguageChange) Texts.Changed -= TranslateLabel;
    }
}
