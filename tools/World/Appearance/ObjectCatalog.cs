/*
 * Fills one ObjectParams from two sources: the configuration says which types and levels exist,
 * and the tables say which picture or term belongs to a key. Build is the only way in; it makes a
 * catalog for a single run, calls the Fill methods one after another and hands out the object they
 * have written to. No Fill method reads from that object what another has put there. Many names
 * aren't looked up but composed, by Model.Of from type and level or by a prefix such as "sign/"
 * before an ID, so renaming a type in the configuration also changes the names of its models and
 * pictures.
 */
using System.Reflection;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Catalog.Props;
using Simulation.Configuration;
using World.Filling;
using World.Tables;

namespace World.Appearance;

/// <summary>Gives everything in the configuration its models, pictures and terms.</summary>
public sealed class ObjectCatalog
{
    /// <summary>The templates that carry a view; the models of types and levels are put into them.</summary>
    private static readonly string[] Views =
    [
        nameof(ObjectParams.BusStopTemplate), nameof(ObjectParams.GasStationTemplate), nameof(ObjectParams.WarehouseTemplate),
        nameof(ObjectParams.AllianceOfficeTemplate), nameof(ObjectParams.PlaceableBuildingTemplate), nameof(ObjectParams.CityTemplate), nameof(ObjectParams.FacilityTemplate),
        nameof(ObjectParams.MarkerTemplate), nameof(ObjectParams.RoadTemplate), nameof(ObjectParams.RoadJunctionTemplate), nameof(ObjectParams.VehicleTemplate),
        nameof(ObjectParams.ShipTemplate), nameof(ObjectParams.SeaportTemplate), nameof(ObjectParams.LevelUpParticlesTemplate), nameof(ObjectParams.RoadBuildSmokeEffectTemplate),
        nameof(ObjectParams.GasStationRangeIndicator), nameof(ObjectParams.UIDirectedRoadHighlight), nameof(ObjectParams.UIDirectedRoadSpeedBooster), nameof(ObjectParams.ButtonText),
        nameof(ObjectParams.ButtonIAP), nameof(ObjectParams.ButtonAds), nameof(ObjectParams.ButtonContext), nameof(ObjectParams.MessageTemplate),
    ];

    /// <summary>From which amount on a picture shows more: a coin, a pile, a chest.</summary>
    private static readonly (string Resource, int[] Values)[] Amounts =
        [("SC", [1_000, 20_000, 200_000]), ("HC", [20, 100, 500]), ("Fuel", [10, 40, 150]), ("Token", [3, 10, 30]), ("EventTickets", [10, 30, 100])];

    /// <summary>
    /// The result that the Fill methods share. Some of its lists are only added to, never assigned
    /// here, so ObjectParams must create them itself.
    /// </summary>
    private readonly ObjectParams _looks = new();
    private readonly Parameters _configuration;
    private readonly PictureTable _pictures;

    /// <summary>
    /// Read directly only for the towns; the tables of pictures are reached through _pictures,
    /// which is made from the same object.
    /// </summary>
    private readonly WorldTables _tables;

    private ObjectCatalog(WorldTables tables, Parameters configuration) => (_tables, _configuration, _pictures) = (tables, configuration, new(tables));

    /// <summary>
    /// Each call begins with a new catalog and a new ObjectParams. A new kind of object needs its
    /// Fill method called here, or its part of the result stays as ObjectParams made it.
    /// </summary>
    public static ObjectParams Build(WorldTables tables, Parameters configuration)
    {
        var catalog = new ObjectCatalog(tables, configuration);
        catalog.FillFields();
        catalog.FillTowns();
        catalog.FillBuildings();
        catalog.FillRoads();
        catalog.FillFleet();
        catalog.FillHarbour();
        catalog.FillResources();
        catalog.FillShop();
        catalog.FillAlliances();
        catalog.FillTalk();
        return catalog._looks;
    }

    /// <summary>
    /// Sets what isn't bound to a single kind of object: the single pictures, the views, and the
    /// lists for colors, events and attributes.
    /// </summary>
    private void FillFields()
    {
        foreach (var row in _pictures.Rows("Field"))
        {
            // The table names the field, and reflection finds it. A key without a public instance
            // field gives null, so the comparison is false just as for a field of another type.
            // Want gets that result together with the message, and the field is set only if Want
            // returns true.
            var field = typeof(ObjectParams).GetField(row.Text("Key"), BindingFlags.Public | BindingFlags.Instance);
            if (row.Want(field?.FieldType == typeof(Sprite), "Key", $"{row.Text("Key")} is no picture of the object catalog"))
                field!.SetValue(_looks, PictureTable.Picture(row));
        }
        // The name of the view is that of the field without "Template": BusStopTemplate gets
        // "view/BusStop", while ButtonText stays "view/ButtonText". Every entry of Views must be a
        // public field that takes a Template; with a property GetField would give null and the
        // call would fail.
        foreach (var view in Views)
            typeof(ObjectParams).GetField(view)!.SetValue(_looks, new Template("view/" + view.Replace("Template", "", StringComparison.Ordinal)));

        _looks.Sprites = Named("Sprites");
        _looks.ColorDictionary =
            [.. _pictures.Rows("Colors").Select(row => new ObjectParams.ColorKeyValue { Key = row.Text("Key"), Color = row.Get<Color>("Picture") })];
        // The list comes from the rows of the table, not from the events, so a row that no event
        // uses is still included.
        _looks.EventHUDIcons = [.. _pictures.Rows("EventHUDIcons").Select(ById)];
        // The result is dropped, as the list above is already complete. This is where the icons
        // that the events ask for meet the table, each name once thanks to Distinct.
        foreach (var id in _configuration.EventParameters.Events.Select(info => info.HUDIcon).Distinct()) _pictures.Find("EventHUDIcons", id);
        // Only the position of a tier counts, not its content: the first gets "solid/Medal/green"
        // on "stage/green", the fourth gold, and all from the fifth on purple.
        _looks.EventTiers =
            [.. _configuration.EventParameters.EventTiers.Select((_, i) =>
                new ObjectParams.IconBackground { Icon = new($"solid/Medal/{Metal(i)}"), Background = new("stage/" + Metal(i)) })];

        // These are whole keys with their group "UI/" in front, whereas the keys of types are put
        // together by Terms.Full.
        _looks.AttributeLocalizationKeyLoadSpeed = "UI/ATTRIBUTE_LOAD_SPEED";
        _looks.AttributeLocalizationKeyAdditionalPlatform = "UI/ATTRIBUTE_PLATFORMS";
        _looks.AttributeLocalizationKeyCapacity = "UI/ATTRIBUTE_CAPACITY";
        _looks.AttributeLocalizationKeyAutoSupplyDiscount = "UI/ATTRIBUTE_AUTO_SUPPLY";
        _looks.AttributeLocalizationKeyMovable = "UI/ATTRIBUTE_MOVABLE";
    }

    /// <summary>Each kind of town has its own way to build a cottage: "harbour-cottage".</summary>
    private void FillTowns()
    {
        var levels = _tables["city_levels"];
        // Done before the loop over the styles, so that each row is checked once and not again for
        // every style.
        foreach (var row in levels) row.Want(row.Has("Middle"), "Middle", "must name a house at least");
        // Towns that share a style share one entry. With 3 styles and 5 rows in city_levels there
        // are 3 entries of 5 levels each.
        foreach (var style in _tables["cities"].Select(row => row.Text("Visuals")).Distinct())
        {
            // The same houses serve every style; only the prefix differs. A level has one or two
            // rows, the middle first, because Rings leaves out an empty list.
            var looks = levels.Select(row => new CityLevelData { Rows = [.. Rings(row).Select(houses => Ring(style, houses))] });
            _looks.CityVisuals.Add(new() { Label = style, Levels = [.. looks] });
        }
    }

    /// <summary>A town is no wider than its two rings; later it grows upwards.</summary>
    private static IEnumerable<string[]> Rings(Row row) => new[] { row.List("Middle"), row.List("Edge") }.Where(houses => houses.Length > 0);

    /// <summary>
    /// Style and house become one name without a level: "Harbour" and "cottage" lead to the
    /// template "model/harbour-cottage". So every style needs a model for each house named in
    /// city_levels.
    /// </summary>
    private static CityLevelData.CityRowData Ring(string style, string[] houses) =>
        new() { Blocks = [.. houses.Select(house => Model.Of($"{style} {house}").Template)] };

    /// <summary>
    /// Covers stops, stations, offices, warehouses, decorations and facilities. The number of
    /// levels is taken from the configuration each time, so a level added there asks for one more
    /// model and picture.
    /// </summary>
    private void FillBuildings()
    {
        _looks.FacilityUnderConstructionTemplate = Model.Of("under construction").Template;
        _looks.BusStopLevelInfos = Levels("bus stop", _configuration.BusStopLevelInfos.Count);
        _looks.GasStationLevelInfos = Levels("gas station", _configuration.GasStationLevelInfos.Count);
        _looks.AllianceOfficeLevelInfos = Levels("alliance office", _configuration.AllianceOfficeLevelInfos.Count);
        // Runs up to the highest level that any warehouse has. With categories of 3 and 5 levels
        // there are 5 entries, and each names both categories, even above the last level of the
        // smaller one. Max throws if no warehouse is configured.
        for (var level = 1; level <= _configuration.WarehouseInfos.Values.Max(warehouse => warehouse.LevelInfos.Count); level++)
        {
            // Turned into a list because it is gone through twice; templates and sprites thus come
            // from the same models and in the same order.
            var models = _configuration.WarehouseInfos.Keys.Select(category => (Category: category, Model: Model.Of(category.ToString(), level))).ToList();
            _looks.WarehouseLevelInfos.Add(new()
            {
                Templates = models.ConvertAll(warehouse =>
                    new ObjectParams.WarehouseCategoryAndTemplate { Category = warehouse.Category, Template = warehouse.Model.Template }),
                Sprites = models.ConvertAll(warehouse =>
                    new ObjectParams.WarehouseCategoryAndSprite { Category = warehouse.Category, Sprite = warehouse.Model.Picture }),
            });
        }

        // Decorations have no levels, so Model.Of gets the type alone and the name ends without a
        // number.
        foreach (var type in _configuration.PlaceableBuildingInfos.Keys)
            _looks.PlaceableBuildingInfos.Add(new()
            {
                Type = type,
                LocalizationNameKey = Terms.Full(Terms.Decoration(type)) + "_NAME",
                LocalizationDescKey = Terms.Full(Terms.Decoration(type)) + "_DESC",
                Template = Model.Of(type).Template,
                Sprite = Model.Of(type).Picture,
            });

        // The key is built from the type with "_NAME" behind it and holds for all levels; only
        // template and sprite change with the level.
        foreach (var (type, info) in _configuration.FacilityInfos)
            _looks.FacilityInfos.Add(new()
            {
                Type = type,
                LocalizationKey = Terms.Full(Terms.Facility(type)) + "_NAME",
                LevelInfos = [.. Models(type, info.LevelInfos.Count).Select(model =>
                    new ObjectParams.FacilityLevelInfo { Template = model.Template, Sprite = model.Picture })],
            });
        // One template for each platform that a facility can have at most: the basic number plus
        // the largest addition in any upgrade list. With 2 basic platforms and additions of up to
        // 3, these are "model/loading-station-1" to "model/loading-station-5". Both calls of Max
        // need something to compare, so neither the upgrade lists nor any single one of them may
        // be empty.
        _looks.FacilityLoadUnloadStationsTemplates =
            [.. Models("loading station",
                _configuration.FacilityUpgradeLevelInfos.Values.Max(levels => levels.Max(level => level.AdditionalPlatforms))
                + _configuration.FacilityLoadUnloadPlatforms)
                .Select(model => model.Template)];
    }

    private void FillRoads()
    {
        _looks.RoadPreviewMaterial = new("road/preview");
        // Level 2 gets the material "road/2", the junction "junction/2" and the picture
        // "thing/road-2". The entries carry no number of their own, so their order in the list is
        // what tells the levels apart.
        for (var level = 1; level <= _configuration.RoadLevelInfos.Count; level++)
            _looks.RoadLevelInfos.Add(new() { Material = new($"road/{level}"), Junction = new($"junction/{level}"), Sprite = Model.Of("road", level).Picture });

        // The Pool of a layer names the Type of a pool in the list below; whoever renames one must
        // rename the other.
        _looks.PropLayers = [
            new() { Type = "Lamps", Pool = "Lamps", Rule = PropRule.EveryNth, RuleEveryNth = 4, StartLevel = 4 },
            new() { Type = "Trees", Pool = "Trees", Rule = PropRule.EveryNth, RuleEveryNth = 2, RuleChance = 0.5f, RetainSelected = true }
        ];
        // Lamps have a single model with a fixed side and rotation, whereas trees have three
        // models to choose from, with random side and rotation.
        _looks.PropPools =
        [
            new() { Type = "Lamps", PoolObjects = [new() { Template = Model.Of("street lamp").Template, Placement = PropPlacement.Right, Rotation = PropRotation.FaceRoadCenter, Offset = 0.6f }] },
            new() { Type = "Trees", PoolObjects = [.. new[] { "oak", "birch", "fir" }.Select(tree =>
                new PropPoolObject { Template = Model.Of(tree).Template, Placement = PropPlacement.RandomSide, Rotation = PropRotation.Random, Offset = 2 })] },
        ];
    }

    /// <summary>
    /// Covers the goods, the vehicles with their loads, and the wrecks, all by the types of the
    /// configuration.
    /// </summary>
    private void FillFleet()
    {
        foreach (var type in _configuration.TransportableInfos.Keys) _looks.TransportableInfos.Add(Good(type));
        // This and the next two don't come from TransportableInfos. They get signs as pictures,
        // while Good gives a real type the picture "thing/" with its name.
        _looks.NoneTransportableInfo = new() { Type = HardCodedTransportableType.NoTransportable, IconAndBackgroundSprite = new("sign/DotsHorizontal") };
        _looks.EmptyTransportableInfo = new() { Type = HardCodedTransportableType.EmptyTransportable, IconAndBackgroundSprite = new("solid/DotsHorizontal/grey") };
        _looks.InfiniteTransportableInfo = new() { Type = "infinite", IconAndBackgroundSprite = new("solid/Infinity/green") };

        foreach (var (type, info) in _configuration.VehicleInfos)
        {
            // passengers and liquids are out of sight
            var isClosed = info.CargoResources.All(cargo => cargo is HardCodedTransportableCategoryType.People or "Liquid");
            // IsIgnoreShowCargo is true only if all the cargo is people or liquid; a single other
            // category makes it false. The background depends on whether the vehicle is premium,
            // not on its level.
            _looks.VehicleInfos.Add(new()
            {
                Type = type,
                IsIgnoreShowCargo = isClosed,
                IconBackground = new(info.IsPremium ? "stage/purple" : "stage/teal"),
                LocalizationNameKey = Terms.Full(Terms.Vehicle(type)) + "_NAME",
                LocalizationDescKey = Terms.Full(Terms.Vehicle(type)) + "_DESC",
                LocalizationCargoInfoKey = Terms.Full(Terms.Vehicle(type)) + "_CARGO",
                LevelInfos = [.. Models(type, info.LevelInfos.Count).Select(model =>
                    new ObjectParams.VehicleLevelInfo { Template = model.Template, Sprite = model.Picture })],
            });
            // Only the first category of cargo is entered, so CargoResources must not be empty, or
            // the index throws. The model of the loads hangs on the type and not on the level:
            // "loads " and the type make one name. SpecialCargoTransform gets one untouched entry
            // for each configured good, so its length follows TransportableInfos.
            _looks.VehicleCargoDatas.Add(new()
            {
                Vehicle = type,
                CargoCategory = info.CargoResources[0],
                CargoDataType = CargoDataType.SpecialCargo,
                SpecialCargo = new()
                {
                    ActiveTemplate = Extras.Load,
                    CargoBoxParentObj = Model.Of("loads " + type).Template,
                    // the loads are made to fit their lorry
                    SpecialCargoTransform = [.. _configuration.TransportableInfos.Select(_ => new ObjectParams.CargoDataTransformData())],
                },
            });
        }

        // The model is named after the vehicle that the wreck becomes, not after the wreck itself,
        // so two wrecks with the same reward look alike. The texts are the same for all of them.
        foreach (var wreck in _configuration.BrokenVehicleConfigurations)
            _looks.BrokenVehicleObjectConfigurations.Add(new()
            {
                Name = wreck.Name,
                brokenVehicleTemplate = Model.Of("wreck " + wreck.RewardedVehicleType).Template,
                StartRepairingDialogueEntries = [new() { Text = "Wrecks/START_1", Pose = CharacterPose.Thinking }, new() { Text = "Wrecks/START_2", Pose = CharacterPose.Pointing }],
                RepairingDoneDialogueEntries = [new() { Text = "Wrecks/DONE", Pose = CharacterPose.Celebrating }],
                RepairOngoingTooltipText = "Wrecks/REPAIRING",
                ClaimVehicleTitleText = "Wrecks/CLAIM_TITLE",
                ClaimVehicleDescriptionText = "Wrecks/CLAIM_DESC",
            });
    }

    private void FillHarbour()
    {
        // The side view is the picture of the same level with "/side" behind its name, the rule
        // that BuildableIcons follows too. A change to it must be made in both places.
        foreach (var (type, info) in _configuration.ShipInfos)
            _looks.ShipInfos.Add(new()
            {
                Type = type,
                IconBackground = new("stage/blue"),
                LocalizationNameKey = Terms.Full(Terms.Ship(type)) + "_NAME",
                LocalizationDescKey = Terms.Full(Terms.Ship(type)) + "_DESC",
                LocalizationCargoInfoKey = Terms.Full(Terms.Ship(type)) + "_CARGO",
                LevelInfos = [.. Models(type, info.LevelInfos.Count).Select(model =>
                    new ObjectParams.ShipLevelInfo { Template = model.Template, Sprite = model.Picture, SpriteSideview = new(model.Picture.Name + "/side") })],
            });
        // SeaportInfo1 is changed in place and not created here, so ObjectParams must already hold
        // one.
        _looks.SeaportInfo1.Type = "Seaport1";
        _looks.SeaportInfo1.LevelInfos =
            [.. Models("seaport", _configuration.SeaportInfo.LevelInfos.Count).Select(model => new ObjectParams.SeaportLevelInfo { Template = model.Template, Sprite = model.Picture })];
        // Every container looks like the same ruined seaport and bears its name; only Type tells
        // them apart.
        _looks.EntityContainerInfos =
            [.. _configuration.EntityContainerInfos.Select(container =>
                new ObjectParams.EntityContainerInfo
                {
                    Type = container.Type,
                    NameKey = "General/RUINED_SEAPORT_NAME",
                    Template = Model.Of("ruined seaport").Template,
                    Sprite = Model.Of("ruined seaport").Picture,
                })];
        // The picture is found by the type alone, without a level, as for the decorations.
        _looks.TradeCityInfos =
            [.. _configuration.TradeCities.Select(city =>
                new ObjectParams.TradeCityInfo { Type = city.Type, Icon = Model.Of(city.Type).Picture, NameKey = Terms.Full(Terms.TradeCity(city.Type)) + "_NAME" })];
    }

    /// <summary>
    /// Here the tables decide what exists, not the configuration: each row gives one entry, in the
    /// order of the table.
    /// </summary>
    private void FillResources()
    {
        _looks.Tokens = Named("Tokens");
        _looks.PlayerRewardSprites = Named("PlayerRewards");
        _looks.OvertimeSprites = Named("Overtime");
        foreach (var row in _pictures.Rows("Resources"))
        {
            var (type, picture) = (row.Text("Key"), PictureTable.Picture(row));
            // For a resource that isn't in Amounts, Array.Find gives an empty tuple whose Values
            // is null; the resource then simply has no valued sprites.
            var values = Array.Find(Amounts, amount => amount.Resource == type).Values ?? [];
            // The first amount shows the plain picture, later ones the same name with a number.
            // For "SC", 1,000 keeps the name, 20,000 adds "-2" and 200,000 adds "-3", so each
            // resource in Amounts needs these further pictures.
            _looks.ResourceSprites.Add(new()
            {
                Type = type,
                DefaultSprite = picture,
                Illustration = picture,
                ValuedSprites = [.. values.Select((value, i) =>
                    new ObjectParams.ValuedSprite { Type = type, Value = value, Sprite = i == 0 ? picture : new($"{picture.Name}-{i + 1}") })],
            });
        }
    }

    /// <summary>
    /// Gives cards to offerings, products and bundles. The offerings are pictured by their place in
    /// the list, the others by ID, by type or by a common picture.
    /// </summary>
    private void FillShop()
    {
        _looks.inventoryCurrentActiveTest = Inventory_ActiveTest.Activated;
        // The order of the offerings decides their pictures: the first gets "thing/coin", the
        // second "thing/coin-2". Reordering them in the configuration moves the pictures to other
        // IDs.
        _looks.CoinOfferings = Cards(_configuration.CoinOfferings.Select(offering => offering.ID), "thing/coin");
        _looks.FuelOfferings = Cards(_configuration.FuelOfferings.Select(offering => offering.ID), "thing/fuel");
        // A row of its own in ShopItems comes first. Without one, an item whose Custom is
        // Undefined shows fuel, and any other takes the picture that Overtime has for the name of
        // its Custom.
        foreach (var item in _configuration.CurrencyShopItems)
            _looks.CurrencyConversionCardInfos.Add(new()
            {
                ID = item.ID,
                NameKey = Terms.Full(Terms.ShopItem(item.ID)) + "_NAME",
                IconSprite = _pictures.Rows("ShopItems").Any(row => row.Text("Key") == item.ID)
                    ? _pictures.Picture("ShopItems", item.ID)
                    : item.Custom == Parameters.PurchasedCurrencyConversion.CustomType.Undefined ? new("thing/fuel") : _pictures.Picture("Overtime", item.Custom.ToString()),
            });
        // The row for the ID goes before the one for the type, so a single product can differ from
        // its kind, while products without their own row share term and picture. If neither lookup
        // gives a row, the product gets no card.
        foreach (var product in _configuration.InAppProducts)
            if ((_pictures.FindOwn("Products", product.ID) ?? _pictures.Find("Products", product.Type.ToString())) is { } row)
                _looks.IAPCardInfos.Add(new() { ID = product.ID, NameKey = row.Text("Term"), IconSprite = PictureTable.Picture(row) });

        _looks.BundleInfos = [.. _configuration.Bundles.Select(Bundle)];
        _looks.StarterBundleInfos = [.. _configuration.StarterBundles.Select(Bundle)];
        // Unlike in Bundle, both pictures are asked of the tables by BundleID, with no common
        // picture to fall back on here. The title belongs to the bundle, the description to its
        // product.
        _looks.ThemeBundleInfos =
            [.. _configuration.ThemeBundles.Select(bundle =>
                new ObjectParams.ThemeBundleInfo
                {
                    ID = bundle.BundleID,
                    NameKey = bundle.TitleKey,
                    DescKey = bundle.BundleProduct.DescriptionKey,
                    HUDResource = _pictures.Picture("Seasons", bundle.BundleID),
                    PosterResource = _pictures.Picture("Posters", bundle.BundleID)
                })];
        // Subscriptions and promos are listed as the tables have them, without a look at the
        // configuration; the term is taken from the row as it stands.
        _looks.SubscriptionContentRewardInfos =
            [.. _pictures.Rows("Subscriptions").Select(row =>
                new ObjectParams.SubscriptionRewardInfo { ID = row.Text("Key"), NameKey = row.Text("Term"), IconSprite = PictureTable.Picture(row) })];
        _looks.PromoInfos =
            [.. _pictures.Rows("Promos").Select(row => new ObjectParams.Promos.Info { Type = row.Text("Key"), Key = row.Text("Term"), Banner = PictureTable.Picture(row) })];
    }

    private void FillAlliances()
    {
        // Tags and tasks follow the configuration, and each ID is looked up in the table. Boosters
        // and perks follow the table instead, so a new one shows up here only when it has a row.
        _looks.AllianceTags = Known("AllianceTags", _configuration.AllianceTags.Select(tag => tag.ID));
        _looks.AllianceBoosters = [.. _pictures.Rows("AllianceBoosters").Select(ById)];
        _looks.AlliancePerks = [.. _pictures.Rows("AlliancePerks").Select(ById)];
        _looks.AllianceTasks = Known("AllianceTasks", _configuration.AllianceProject.Tasks.Select(task => task.Type.ToString()));
        // One ID makes two names: "sign/" with the ID lies behind, and the same with "Outline" at
        // its end lies in front.
        _looks.AllianceLogoFrames =
            [.. _configuration.AllianceLogo.Frames.Select(frame =>
                new ObjectParams.IDBackgroundForegroundSprites { ID = frame.ID, Background = new("sign/" + frame.ID), Foreground = new($"sign/{frame.ID}Outline") })];
        _looks.AllianceLogoIllustrations = Signs(_configuration.AllianceLogo.Illustrations.Select(illustration => illustration.ID));
        _looks.CompanyLogoBackgrounds = Signs(_configuration.CompanyLogo.Backgrounds.Select(background => background.ID));
        _looks.CompanyLogoIllustrations = Signs(_configuration.CompanyLogo.Illustrations.Select(illustration => illustration.ID));
    }

    private void FillTalk()
    {
        // The names of the enum become names of views, "view/CharacterAmy" for Amy, so renaming a
        // member changes the view that is asked for.
        _looks.CharacterTemplates =
            [.. Enum.GetNames<Character>().Select(name => new ObjectParams.TypeAndTemplate { Type = name, Template = new("view/Character" + name) })];
        // Both lists get one entry for each color, in the order of the enum's values; since the
        // entries don't name their color, the two lists must grow together. Several colors can
        // share a tone: None, Gray and White all give "grey".
        foreach (var color in Enum.GetValues<UniversalButtonType>())
        {
            _looks.ButtonsAnimatorControllers.Add(new(Tone(color)));
            _looks.ButtonsPaddleSlider.Add(new("key/" + Tone(color)));
        }
        // not before the player knows the game, nor together with the question about films
        foreach (var level in new[] { 12, 20 })
            _looks.DoYouLikeTheGameSurveyObjectConfigurations.Add(new()
            {
                LevelOfAppearance = level,
                TitleText = "Survey/TITLE",
                ContentText = "Survey/QUESTION",
                YesButtonText = "Survey/YES",
                NoButtonText = "Survey/NO",
                Character = Character.Amy,
                SurveyCharacterPose = CharacterPose.Greeting,
                FeedbackText = "Survey/THANKS",
                FeedbackCharacterPose = CharacterPose.Celebrating,
            });
    }

    /// <summary>
    /// Serves both the medal and its background, so the two always match. Tiers from 4 on are all
    /// purple.
    /// </summary>
    private static string Metal(int tier) => tier switch { 0 => "green", 1 => "orange", 2 => "grey", 3 => "gold", _ => "purple" };

    /// <summary>
    /// A color without a case of its own gives its name in small letters, which then must exist
    /// both as an animator and, behind "key/", as a picture.
    /// </summary>
    private static string Tone(UniversalButtonType color) => color switch
    {
        UniversalButtonType.None or UniversalButtonType.Gray or UniversalButtonType.White => "grey",
        UniversalButtonType.Premium => "purple",
        UniversalButtonType.Yellow => "gold",
        _ => color.ToString().ToLowerInvariant(),
    };

    /// <summary>
    /// Levels count from 1, so a number is always appended: 3 levels of "seaport" give "seaport-1"
    /// to "seaport-3". None at all for 0 levels; a negative number throws.
    /// </summary>
    private static IEnumerable<Model> Models(string type, int levels) => Enumerable.Range(1, levels).Select(level => Model.Of(type, level));

    private static List<ObjectParams.TemplateAndSpriteLevelInfo> Levels(string type, int count) =>
        [.. Models(type, count).Select(model => new ObjectParams.TemplateAndSpriteLevelInfo { Template = model.Template, Sprite = model.Picture })];

    private static ObjectParams.TransportableInfo Good(string type) => new() { Type = type, IconAndBackgroundSprite = Model.Of(type).Picture };

    private static ObjectParams.IDSprite ById(Row row) => new() { ID = row.Text("Key"), Sprite = PictureTable.Picture(row) };

    /// <summary>
    /// The ID is used unchanged as the name of a sign, with capitals and all, unlike in Model.Of.
    /// </summary>
    private static List<ObjectParams.IDSprite> Signs(IEnumerable<string> ids) =>
        [.. ids.Select(id => new ObjectParams.IDSprite { ID = id, Sprite = new("sign/" + id) })];

    /// <summary>
    /// The first card has the bare name of the picture, the following ones count from 2. The term,
    /// by contrast, hangs on the ID and stays the same when the order changes.
    /// </summary>
    private static List<ObjectParams.ShopCardInfo> Cards(IEnumerable<string> ids, string picture) =>
        [.. ids.Select((id, i) =>
            new ObjectParams.ShopCardInfo { ID = id, NameKey = Terms.Full(Terms.ShopItem(id)) + "_NAME", IconSprite = new(i == 0 ? picture : $"{picture}-{i + 1}") })];

    /// <summary>
    /// Only the picture for the HUD can differ from bundle to bundle, by a row in Offers; without
    /// one it is the gift. Poster and label are the same for all.
    /// </summary>
    private ObjectParams.BundleInfo Bundle(Parameters.BundleBase bundle) => new()
    {
        ID = bundle.BundleID,
        NameKey = bundle.TitleKey,
        HUDSprite = _pictures.FindOwn("Offers", bundle.BundleID) is { } row ? PictureTable.Picture(row) : new("thing/gift"),
        PosterResource = new("stage/gold"),
        TextResorces = new("plate/label"),
    };

    /// <summary>
    /// For lists that the table alone determines; each row gives one entry, and its key becomes the
    /// Type.
    /// </summary>
    private List<ObjectParams.TypeAndSprite> Named(string list) =>
        [.. _pictures.Rows(list).Select(row => new ObjectParams.TypeAndSprite { Type = row.Text("Key"), Sprite = PictureTable.Picture(row) })];

    /// <summary>
    /// The counterpart of Named for lists that the configuration determines: the IDs set number and
    /// order, and the table only supplies the pictures.
    /// </summary>
    private List<ObjectParams.IDSprite> Known(string list, IEnumerable<string> ids) =>
        [.. ids.Select(id => new ObjectParams.IDSprite { ID = id, Sprite = _pictures.Picture(list, id) })];
}
