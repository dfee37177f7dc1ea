using World;
using World.Output;
using World.Tables;

var assets = FindAssets();
var problems = new Problems();
var tables = new WorldTables(name => File.ReadAllText(Path.Combine(assets, "world", name)), problems);
var data = Converter.Read(tables);
if (problems.Any)
{
    foreach (var problem in problems.Found) Console.Error.WriteLine(problem);
    return 1;
}

foreach (var (name, text) in GameFiles.Write(data))
{
    var path = Path.Combine(assets, name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllText(path, text);
}
return 0;

static string FindAssets()
{
    for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        if (Directory.Exists(Path.Combine(at.FullName, "assets", "world"))) return Path.Combine(at.FullName, "assets");
    throw new DirectoryNotFoundException("there is no folder assets/world above the program");
}
