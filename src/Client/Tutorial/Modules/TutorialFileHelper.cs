/*
 * Maps module names to resources and project files, and converts their JSON to records and back.
 * Loading goes through Load, which fetches the text and hands it to Read; Read and Write share the
 * settings in Form, so a written record keeps its kinds when read. The path helpers serve the
 * project's files, and Convert splits an author's document.
 */
using Client.Tutorial.Authoring;
using Engine.Storage;
using Newtonsoft.Json;

namespace Client.Tutorial.Modules;

/// <summary>Finds and reads the files of modules. Each load gives a record of its own, which its reader may change.</summary>
public static class TutorialFileHelper
{
    public const string InfoPostFix = "_info", DataPostFix = "_data", CheckpointPostFix = "_checkpoint";

    private const string Folder = "Modules/", ProjectFolder = "assets/" + Folder;

    /// <summary>
    /// Auto writes a "$type" where the actual class differs from the declared one, and ModuleKinds
    /// limits what it may name. Without DateParseHandling.None, a text that looks like a date would
    /// become a DateTime in untyped values such as State.Data.Params.
    /// </summary>
    private static readonly JsonSerializerSettings Form = new()
    {
        ContractResolver = new QELContractResolver(),
        SerializationBinder = new ModuleKinds(),
        TypeNameHandling = TypeNameHandling.Auto,
        DateParseHandling = DateParseHandling.None,
    };

    public static ModuleInfo? LoadInfo(string fileName) => Load<ModuleInfo>(Folder + fileName + InfoPostFix);
    public static Module? LoadLegacy(string fileName) => Load<Module>(Folder + fileName);

    public static ModuleData? LoadData(string fileName)
    {
        var path = Folder + fileName + DataPostFix;
        var data = Load<ModuleData>(path);
        // A null step is valid JSON, but ModuleData's loops read the steps without a check, so the
        // whole module is refused here.
        if (data is null || data.Steps.TrueForAll(step => step is not null)) return data;

        Logger.LogError(path, "is malformed: one of its steps is null");
        return null;
    }

    /// <summary>None when the resource is missing or empty, or when it is malformed, which is logged.</summary>
    public static T? Load<T>(string path) where T : class
    {
        // Read is inside the try, so bad JSON ends as null. Other exceptions pass to the caller.
        try { return Resources.Load<TextAsset>(path) is { } file ? Read<T>(file.Text) : null; }
        catch (JsonException e)
        {
            Logger.LogError(path, "is malformed:", e.Message);
            return null;
        }
    }

    public static T? Read<T>(string json) => JsonConvert.DeserializeObject<T>(json, Form);
    /// <summary>
    /// Passing typeof(T) makes the root get a "$type" as well when its class differs from T.
    /// StepContainer.Copy needs this to keep an EntryContainer what it is.
    /// </summary>
    public static string Write<T>(T record) => JsonConvert.SerializeObject(record, typeof(T), Formatting.Indented, Form);

    public static string GetInfoFilePath(string fileName) => GetFilePath(fileName, InfoPostFix);
    public static string GetDataFilePath(string fileName) => GetFilePath(fileName, DataPostFix);

    /// <summary>From the path of a module's file in the project to that of its resource.</summary>
    public static string AssetsPathToResources(string fullPath, out string id)
    {
        // "x\assets\Modules\BigBoy_data.json" gives "Modules/BigBoy_data" and the id "_data". A
        // path outside the project folder loses just its extension. The id is taken first, because
        // it needs the dot.
        var path = fullPath.Replace('\\', '/');
        if (path.LastIndexOf(ProjectFolder, StringComparison.Ordinal) is >= 0 and var start) path = Folder + path[(start + ProjectFolder.Length)..];
        id = GetFileIdentifier(path);
        return Path.ChangeExtension(path, null);
    }

    /// <summary>Such as "_data".</summary>
    public static string GetFileIdentifier(string filePath)
    {
        // In "BigBoy_data.json" the marks are at 6 and 11, which cuts out "_data". Without an
        // underscore before the last dot the result is empty.
        var (start, end) = (filePath.LastIndexOf('_'), filePath.LastIndexOf('.'));
        return start >= 0 && end > start ? filePath[start..end] : "";
    }

    /// <summary>
    /// Refuses the postfixes anywhere in the name, not just at its end; case matters.
    /// </summary>
    public static bool ValidateName(string dataName) => !dataName.Contains(DataPostFix) && !dataName.Contains(InfoPostFix);

    /// <summary>Splits an author's document into the two records that the game loads.</summary>
    public static void Convert(Module module, out ModuleData data, out ModuleInfo info)
    {
        // Steps, containers and triggers are handed over, not copied, so changing them through the
        // new records changes the author's document too.
        data = new()
        {
            Name = module.Name,
            Version = module.Version,
            BootstrapVersion = module.BootstrapVersion,
            IsSaved = module.IsSaved,
            Entry = module.Entry,
            Exit = module.Exit,
            Steps = module.Steps,
        };
        info = new() { Name = module.Name, Triggers = module.Triggers, TotalSteps = module.Steps.Count, CheckPointSteps = [] };
    }

    /// <summary>
    /// "BigBoy" with "_info" gives "assets/Modules/BigBoy_info.json". A name that already contains
    /// the postfix is logged and gives an empty path, which callers must check for.
    /// </summary>
    private static string GetFilePath(string fileName, string postfix)
    {
        if (!fileName.Contains(postfix)) return $"{ProjectFolder}{fileName}{postfix}.json";

        Logger.LogError($"File name ({fileName}) cannot contain {postfix}.");
        return "";
    }
}
