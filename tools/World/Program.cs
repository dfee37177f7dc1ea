using World;
using World.Checks;
using World.Output;
using World.Prices;
using World.Tables;

// Without a word: writes the files that the game reads. With "check": only tells what is wrong in the tables.
// With "drop": writes them even if companies lose something by it.
// With "show": prints the written configuration as the game reads it. With "offers": what is sold, and what it is worth.
if (args is ["show"]) return ConfigurationReport.Print();

var assets = GameFiles.FindAssets();
var tables = new WorldTables(name => File.ReadAllText(Path.Combine(assets, "world", name)), new Problems());
var written = Path.Combine(assets, GameFiles.Configuration);
var data = Converter.Read(tables, args is not ["drop"] && File.Exists(written) ? File.ReadAllText(written) : null);
if (tables.Problems.Any)
{
    foreach (var problem in tables.Problems.Found) Console.Error.WriteLine(problem);
    Console.Error.WriteLine($"{tables.Problems.Found.Count} things to mend in assets/world; nothing was written");
    return 1;
}

var configuration = data.Configuration;
Console.WriteLine(
    $"{configuration.TransportableInfos.Count} goods, {configuration.FacilityInfos.Count} kinds of facilities, {configuration.VehicleInfos.Count} lorries and buses, {configuration.ShipInfos.Count} ships, " +
    $"{data.Start.Cities.Count} towns in {data.Start.Areas.Count} areas, {configuration.PlayerLevelInfos.Count} levels: every reference holds");
if (args is ["offers"]) OfferReport.Print(data, tables, Console.Out);
if (args is ["check"] or ["offers"]) return 0;

foreach (var (name, text) in GameFiles.Write(data))
    if (GameFiles.TryUpdate(Path.Combine(assets, name), text)) Console.WriteLine($"wrote assets/{name}");
return 0;
