using Art.Modelling;
using Art.Models.Fleet;

namespace Art.Models.Buildings;

/// <summary>Every farm, mine and factory: its colours, and who builds it.</summary>
public static class FacilityBook
{
    private static readonly Dictionary<string, (Coat Coat, Action<Site> Build)> All = new()
    {
        ["apple-orchard"] = (new(Paint.Red, Paint.Cream, Paint.Wood), Farms.AppleOrchard),
        ["chicken-farm"] = (new(Paint.Orange, Paint.White, Paint.Wood), Farms.ChickenFarm),
        ["milk-farm"] = (new(Paint.White, Paint.Red, 0xB03A2E), Farms.MilkFarm),
        ["wheat-farm"] = (new(Paint.Red, Paint.Cream, Paint.Wood), Farms.WheatFarm),
        ["fishery"] = (new(Paint.Blue, Paint.White, Paint.Navy), Farms.Fishery),
        ["salt-works"] = (new(Paint.Teal, Paint.White, Paint.Wood), Mines.SaltWorks),
        ["logging-camp"] = (new(Paint.Green, 0xC58A56, 0x8A5A3C), Farms.LoggingCamp),
        ["honey-farm"] = (new(Paint.Yellow, Paint.White, Paint.Wood), Farms.HoneyFarm),
        ["cotton-farm"] = (new(0x7FC45A, Paint.White, Paint.Wood), Farms.CottonFarm),
        ["clay-pit"] = (new(Paint.Orange, Paint.Cream, Paint.Wood), Mines.ClayPit),
        ["coal-mine"] = (new(Paint.Navy, Paint.Brick, Paint.Dark), Mines.CoalMine),
        ["iron-mine"] = (new(Paint.Slate, Paint.Cream, Paint.Dark), Mines.IronMine),
        ["sandpit"] = (new(Paint.Blue, Paint.White, Paint.Wood), Mines.Sandpit),
        ["beet-farm"] = (new(0xC2407C, Paint.White, Paint.Wood), Farms.BeetFarm),
        ["limestone-quarry"] = (new(Paint.Teal, Paint.White, Paint.Slate), Mines.Limestone),
        ["copper-mine"] = (new(Paint.Teal, Paint.White, 0x8A5A3C), Mines.CopperMine),
        ["oil-well"] = (new(Paint.Navy, Paint.White, Paint.Red), Mines.OilWell),
        ["cocoa-farm"] = (new(0xE8B45E, 0xFFE3C2, 0x8A5030), Farms.CocoaFarm),
        ["rubber-farm"] = (new(0x4FB87A, Paint.White, 0x8A5A3C), Farms.RubberFarm),
        ["bauxite-mine"] = (new(Paint.Green, Paint.White, 0x8A3A2E), Mines.Bauxite),
        ["coffee-farm"] = (new(0xC8323A, Paint.Cream, 0x6B4632), Farms.CoffeeFarm),

        ["juicery"] = (new(Paint.Orange, Paint.Cream, 0xC8643A), Kitchens.Juicery),
        ["flour-mill"] = (new(Paint.Red, Paint.Cream, Paint.Wood), Workshops.FlourMill),
        ["dairy"] = (new(Paint.Blue, Paint.White, Paint.Navy), Kitchens.Dairy),
        ["smokehouse"] = (new(Paint.Teal, 0xA8693E, 0x6B4632), Kitchens.Smokehouse),
        ["bakery"] = (new(0xC8743A, Paint.Cream, 0x8A5232), Kitchens.Bakery),
        ["lumber-mill"] = (new(Paint.Green, 0xE0A870, 0x8A5A3C), Workshops.LumberMill),
        ["picnic-kitchen"] = (new(Paint.Red, Paint.White, Paint.Green), Kitchens.PicnicKitchen),
        ["cake-shop"] = (new(Paint.Pink, Paint.Cream, 0xC8643A), Kitchens.CakeShop),
        ["weaving-mill"] = (new(0x7A6BB0, Paint.Brick, Paint.Dark), Workshops.WeavingMill),
        ["carpentry"] = (new(0xF07A5A, 0xE0A870, 0x8A5A3C), Workshops.Carpentry),
        ["tailor"] = (new(Paint.Purple, Paint.Cream, 0x6B4A9C), Workshops.Tailor),
        ["brickworks"] = (new(0xC8603E, Paint.Cream, 0x8A4632), Works.Brickworks),
        ["steel-mill"] = (new(Paint.Steel, 0x5A74A8, Paint.Dark), Works.SteelMill),
        ["toolmaker"] = (new(Paint.Blue, Paint.Cream, Paint.Navy), Workshops.Toolmaker),
        ["cannery"] = (new(Paint.Teal, Paint.White, Paint.Navy), Works.Cannery),
        ["glassworks"] = (new(Paint.Teal, Paint.White, Paint.Teal), Works.Glassworks),
        ["sugar-works"] = (new(Paint.Pink, Paint.White, 0xC2407C), Workshops.SugarWorks),
        ["window-maker"] = (new(Paint.Blue, Paint.White, Paint.Navy), Workshops.WindowMaker),
        ["jam-kitchen"] = (new(0xD0304A, Paint.Cream, 0x8A2E3C), Kitchens.JamKitchen),
        ["cement-works"] = (new(Paint.Blue, Paint.White, Paint.Slate), Works.CementWorks),
        ["construction-yard"] = (new(Paint.Yellow, Paint.Cream, Paint.Slate), Yards.CottageYard),
        ["bicycle-works"] = (new(Paint.Teal, Paint.White, 0x1F7A6C), Workshops.BicycleWorks),
        ["wire-works"] = (new(0xE8843C, Paint.Cream, 0x8A4A2E), Works.WireWorks),
        ["lamp-works"] = (new(Paint.Navy, Paint.Cream, Paint.Slate), Workshops.LampWorks),
        ["engine-works"] = (new(Paint.Red, 0x6A86B4, Paint.Dark), Yards.EngineWorks),
        ["oil-refinery"] = (new(Paint.Orange, Paint.White, Paint.Navy), Works.OilRefinery),
        ["toy-workshop"] = (new(Paint.Red, Paint.Yellow, Paint.Blue), Workshops.ToyWorkshop),
        ["electronics-factory"] = (new(Paint.Purple, Paint.White, 0x5E42A0), Works.RadioFactory),
        ["chocolate-works"] = (new(0x7A4A2E, 0xFFE3C2, 0x5A3626), Kitchens.ChocolateWorks),
        ["tyre-works"] = (new(Paint.Yellow, Paint.White, 0x4A5470), Works.TyreWorks),
        ["car-factory"] = (new(Paint.Red, Paint.White, Paint.Navy), Yards.CarFactory),
        ["carousel-works"] = (new(Paint.Purple, Paint.Cream, Paint.Pink), Yards.CarouselWorks),
        ["aluminium-works"] = (new(Paint.Blue, Paint.White, Paint.Slate), Works.AluminiumWorks),
        ["coffee-roastery"] = (new(0xA8603A, Paint.Cream, 0x5A3626), Kitchens.CoffeeRoastery),
        ["solar-works"] = (new(Paint.Yellow, Paint.White, Paint.Slate), Works.SolarWorks),
        ["airship-yard"] = (new(0x8FC4F0, Paint.White, Paint.Navy), Yards.AirshipYard),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static Site Build(string name, int level)
    {
        var (coat, build) = All[name];
        var site = new Site(coat, level);
        build(site);
        return site.Trim();
    }
}
