/*
 * Checks that payload types read their JSON and write the same JSON back, so that a renamed,
 * dropped or added member shows up here. Forms pairs each type with a sample text, and Form hides
 * the type inside a function from text to text, so that one test method serves the whole table.
 * APayloadKeepsItsForm first fills in the shared fragments from Parts, then runs the function and
 * compares. EveryPayloadHasAForm guards the table itself: it searches the payload assembly by
 * reflection and fails when it finds a concrete payload whose name has no row.
 */
using Newtonsoft.Json.Linq;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Contracts;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Link;
using Simulation.Protocol.Payloads.LiveEvents;
using Simulation.Protocol.Payloads.Places;
using Simulation.Protocol.Payloads.Profiles;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Protocol.Payloads.Traffic;
using Sepion = Simulation.Protocol.Sepion;

namespace Simulation.Tests.Protocol;

/// <summary>How every payload is written: the other end may be another version of the game.</summary>
public sealed class PayloadTests
{
    // Parts that several payloads hold, each behind the names of what it holds itself.
    private static readonly (string Name, string Form)[] Parts =
    [
        ("@Slot", """{"DataParam":@Deal,"Index":1,"IsPurchase":true,"IsReward":true}"""),
        ("@Deal", """{"Requests":[{"Amount":2,"Type":"a"}],"Rewards":[{"Reward":null}],"TradeCityType":"b"}"""),
        ("@Alliance", """
            {"Applications":[{"Letter":"a","Profile":"b"}],"Boosters":@Boosters,"Currencies":@Supplies,"Description":"c","EnlistmentLevelRequirement":1,"EnlistmentMode":"Open","Experience":2,"ID":3,"Language":"d","Level":4,
            "Logo":@Logo,"LogoOwnedParts":@OwnedParts,"Members":[{"DonationAmount":1,"Profile":"a","ProjectPoints":2,"ProjectPointsCurrent":3,"Role":"CEO"}],"Name":"e","Perks":@Perks,"Project":@Project,"Region":"f","Tags":["g"],"Value":5}
            """),
        ("@Summary", """
            {"ApplicationsCount":1,"Description":"a","EnlistmentLevelRequirement":2,"EnlistmentMode":"Closed","ID":3,"Language":"b","Level":4,"Logo":@Logo,"MembersCount":5,"MembersCountMax":6,"Name":"c",
            "ProjectPoints":7,"ProjectScale":8,"Region":"d","Tags":["e"],"Value":9}
            """),
        ("@Chat", """
            {"ID":"en","SystemBoosterActivateMessages":[{"Timestamp":1,"Booster":"a","Profile":"b"}],"SystemBoosterUpgradeMessages":[{"Timestamp":1,"Booster":"a","Profile":"b"}],
            "SystemDemoteMessages":[{"Timestamp":1,"Profile":"a","Role":"Member","Target":"b"}],"SystemDonateMessages":[{"Timestamp":1,"Donation":{"Amount":2,"Currency":"Phones"},"Profile":"a"}],
            "SystemJoinMessages":[{"Timestamp":1,"Profile":"a"}],"SystemKickMessages":[{"Timestamp":1,"Profile":"a","Target":"b"}],"SystemLeaveMessages":[{"Timestamp":1,"Profile":"a"}],
            "SystemLevelUpBoosterMessages":[{"Timestamp":1}],"SystemLevelUpPerkMessages":[{"Timestamp":1}],"SystemPerkUpgradeMessages":[{"Timestamp":1,"Perk":"a","Profile":"b"}],
            "SystemPromoteMessages":[{"Timestamp":1,"Profile":"a","Role":"Manager","Target":"b"}],"UserMessages":[{"Timestamp":1,"Message":"a","Profile":"b"}]}
            """),
        ("@Score", """{"Border":"Gold","CompanyLogo":@CompanyLogo,"CompanyName":"a","FacebookID":"b","Level":1,"PlayerID":"c","Region":"d","Score":2,"UseFacebookImage":true}"""),
        ("@Rank", """{"Points":1,"Profile":@Profile}"""),
        ("@Profile", """{"Border":"Gold","CompanyLogo":@CompanyLogo,"CompanyName":"a","CompanyValue":1,"ID":"b","IsOnline":true,"Level":2,"OnlineUpdated":3,"SimulationVersion":4,"UseFacebookImage":true}"""),
        ("@CompanyLogo", """{"Background":"a","BackgroundColor":"b","ForegroundColor":"c","Illustration":"d"}"""),
        ("@Logo", """{"BackgroundColor":"a","ForegroundColor":"b","Frame":"","Illustration":"c"}"""),
        ("@OwnedParts", """{"BackgroundColors":["a"],"ForegroundColors":[],"Frames":["b"],"Illustrations":["c"]}"""),
        ("@Boosters", """{"Road":{"End":1,"Level":2}}"""),
        ("@Perks", """{"Truck":{"Level":1}}"""),
        ("@Project", """{"CurrenciesGained":@Supplies,"ExperienceGained":1,"Points":2,"Scale":3}"""),
        ("@Supplies", """{"Notebooks":1,"Phones":2,"Laptops":3}"""),
        ("@Task", """{"RelatedProductAmount":1,"RelatedProductType":"a","Type":9,"Variant":2}"""),
        ("@Message", """{"Content":"a","FromPlayerID":"b","MessageID":1,"Read":true,"Source":"c","ToPlayerID":"d","Type":"InvitationConsumed"}"""),
        ("@Offer", """{"BundleID":"a","EndStamp":1,"RelatedIAP":"b"}"""),
        ("@User", """{"Email":"a","Name":"b","NameAbbr":"c","NameShort":"d","UserID":"e"}"""),
        ("@Request", """{"CurrentCount":1,"IsActive":true,"IsCompleted":true,"Length":"Large","TargetCount":2,"Transportable":"a"}"""),
        ("@Works", """{"IsPending":true,"IsPlacement":true,"RequiredCost":1,"Upgrading":true,"UpgradeTimestamp":2}"""),
        ("@Route", """{"Path":[1,2],"TransportableType":"a"}"""),
        ("@Price", """{"Amount":5,"Currency":"Coins"}"""),
        ("@Spline", """{"Knots":[@Vector],"SplinePosition":@Vector,"Length":1.5,"invLength":2.5}"""),
        ("@Junction", """{"ID":1,"Position":@Vector,"RoadConnections":[@Connection],"Rotation":@Vector}"""),
        ("@Connection", """{"Milepost":1.5,"Road":4}"""),
        ("@Vector", """{"x":1.5,"y":0.0,"z":-2.0}"""),
    ];

    private static readonly TestCaseData[] Forms =
    [
        Form<NoDataParam>("""{}"""),
        Form<BoolParam>("""{"value":true}"""),
        Form<IsOnParam>("""{"IsOn":true}"""),
        Form<NameParam>("""{"Name":"a"}"""),
        Form<FromParam>("""{"From":"a"}"""),
        Form<TypeParam>("""{"Type":"a"}"""),
        Form<TypeTimestampParam>("""{"Type":"a","Timestamp":1}"""),
        Form<TypeStampParam>("""{"Stamp":1,"Type":"a"}"""),
        Form<StorePurchaseParam>(
            """{"BundleID":"a","Source":"b","CoinsPaid":1,"IsRefused":true,"IsDoubled":true,"ValidUntil":2,"Player":null,"Stamp":3,"Type":"c"}"""),
        Form<LevelParam>("""{"Level":1}"""),
        Form<LevelUpParam>("""{"Level":1,"Reached":2}"""),
        Form<TimestampParam>("""{"Timestamp":1}"""),
        Form<MessageParam>("""{"Message":@Message}"""),
        Form<AmountParam<int>>("""{"Amount":1}"""),
        Form<AmountParam<long>>("""{"Amount":1}"""),
        Form<AmountParam<decimal>>("""{"Amount":1.25}"""),
        Form<AmountParam<List<int>>>("""{"Amount":[1]}"""),
        Form<DateParam<string>>("""{"Date":"a"}"""),
        Form<IDParam<int>>("""{"ID":1}"""),
        Form<IDParam<long>>("""{"ID":1}"""),
        Form<IDParam<string>>("""{"ID":"a"}"""),
        Form<IDTimestampParam<int>>("""{"ID":1,"Timestamp":2}"""),
        Form<IDTimestampParam<string>>("""{"ID":"a","Timestamp":1}"""),
        Form<IDTimestampParam<Timestamp>>("""{"ID":1,"Timestamp":2}"""),
        Form<IDListParam<int>>("""{"IDs":[1]}"""),
        Form<IDListParam<string>>("""{"IDs":["a"]}"""),
        Form<InitRequestParam>("""{"Instance":"a","Build":1,"Device":"a","DeviceStored":"a","FirebaseToken":"a","Installation":"a","LanguageCodeISO":"a","LanguageTagIETF":"a","LocalizationLanguageCode":"a","LocalizationLanguageName":"a","Player":"a","RegionCodeISO":"a","ResumeInstance":"a","ResumePointer":2,"SimulationVersion":3,"Store":"a","UTCOffset":4,"Version":"a"}"""),
        Form<InitResponseParam>("""{"Instance":"a","Alliance":@Alliance,"AllianceApplications":[@Summary],"AllianceCurrentProject":1,"AllianceProjectWinners":[@Summary],"Chats":[@Chat],"Expunged":true,"LeaderboardGlobal":[@Score],"LeaderboardRegional":[@Score],"PacketQueuePointer":2,"Player":null,"Profiles":[@Profile],"ResetDueTutorial":true,"Resume":true,"Sandbox":null,"Stamp":3}"""),
        Form<PingParam>("""{"First":1,"Second":2}"""),
        Form<StateSetParam>("""{"FromRelease":true,"PlayerID":"a"}"""),
        Form<LogScreenshotParam>("""{"ClientState":"a","ID":"a","InitResponse":"a","Log":"a","Log1":"a","Log2":"a","Log3":"a","Log4":"a","PlayerSandbox":"a","Screenshot":"AQID","Timestamp":"a","Trigger":"a"}"""),
        Form<SupportParam>("""{"CurrentNotes":"a","DeviceModel":"a","EmailAddress":"a","GameVersion":"a","Installation":"a","MaxNotesEver":"a","MessageContent":"a","OsVersion":"a","Region":"a"}"""),
        Form<DataChildFacilityCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"Buildable":"Facility","RoadConnection":@Connection}"""),
        Form<FactoryCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"Buildable":"Facility","RoadConnection":@Connection,"Deliveries":{"Wood":2},"Name":"a","UpgradeStatus":@Works}"""),
        Form<WarehouseCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"Buildable":"Facility","RoadConnection":@Connection,"Category":"Retail"}"""),
        Form<EntityContainerCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"TargetType":"a","Type":"a"}"""),
        Form<PlaceableBuildingCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"ClaimedTimestamp":2,"IsChecked":true,"IsDecoration":true,"IsReward":true,"Type":"a"}"""),
        Form<CheckBuildingParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"ClaimedTimestamp":2,"CurrentLimit":3,"ObjectCount":4,"WarehouseID":"a"}"""),
        Form<CheckNewBuildingParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"ClaimedTimestamp":2,"Type":"a"}"""),
        Form<RoadCreationParam>("""{"ID":1,"Position":@Vector,"Rotation":@Vector,"ConnectedNodes":[2],"CreatedJunctions":[@Junction],"Spline":@Spline}"""),
        Form<RoadJunctionCreationParam>("""{"ID":1,"Position":@Vector,"RoadConnections":[@Connection],"Rotation":@Vector}"""),
        Form<SeaportCreationParam>("""{"ID":1,"Level":2,"Position":@Vector,"Rotation":@Vector,"Type":"a"}"""),
        Form<ShipCreationParam>("""{"ID":1,"Level":2,"Type":"a"}"""),
        Form<ContainerParam>("""{"CreatedID":1,"ID":2,"Level":3,"Position":@Vector,"Rotation":@Vector,"Type":"a"}"""),
        Form<IDAmountParam>("""{"Amount":1,"ID":2}"""),
        Form<IDFlagParam>("""{"ID":1,"Flag":true}"""),
        Form<IDIndexParam>("""{"ID":1,"Index":2}"""),
        Form<IDTypeParam>("""{"ID":1,"Type":"a"}"""),
        Form<IDTypeListParam>("""{"DataList":[{"Item1":7,"Item2":"a"}]}"""),
        Form<IDTypeVariantLevelParam>("""{"ID":1,"Level":2,"Type":"a","Variant":"a"}"""),
        Form<IDTypeVariantRouteParam>("""{"ID":1,"Route":@Route,"Type":"a","Variant":"a"}"""),
        Form<IDRouteParam>("""{"ID":1,"Route":@Route}"""),
        Form<RouteParam>("""{"Route":@Route}"""),
        Form<IDListUpgradeParam>("""{"IDs":[1],"Level":2,"Price":@Price,"Type":"a"}"""),
        Form<FacilityUpgradeParam>("""{"Cost":1,"ID":2,"UpgradeTimestamp":3}"""),
        Form<GarageUpgradeParam>("""{"Price":1,"ToLevel":2}"""),
        Form<RequestParam>("""{"ID":1,"Transportable":"a"}"""),
        Form<RequestCreationParam>("""{"ID":1,"Count":2,"Length":"Medium","Transportable":"a"}"""),
        Form<RequestCreationRequestParam>("""{"ID":1,"AdAsPrice":true,"Length":"Medium","NotesPrice":2}"""),
        Form<MultiRequestParam>("""{"ID":1,"Requests":[@Request]}"""),
        Form<LevelAndWarehouseCategoryParam>("""{"Category":"Retail","Level":1}"""),
        Form<TypeLevelAndWarehouseCategoryParam>("""{"Category":"Retail","Level":1,"Type":"a"}"""),
        Form<TypeAndLevelParam>("""{"Level":1,"Type":"a"}"""),
        Form<TypeAndLevelListParam>("""{"DataList":[{"Item1":"a","Item2":7}]}"""),
        Form<TypeAndAmountParam>("""{"Amount":1,"Type":"a"}"""),
        Form<UIReminderParam>("""{"ID":"a","UIReminderType":"Glow"}"""),
        Form<BoosterCreationParam>("""{"ID":"a","Amount":1,"Timespan":2,"Type":"BoostNotes"}"""),
        Form<UpdateBoostersParam>("""{"boosters":[{"Booster":null}]}"""),
        Form<AdRewardParam>("""{"ID":1,"ToInventoryIfPossible":true}"""),
        Form<RewardedAdPlacementParam>("""{"Placement":"EventTickets"}"""),
        Form<AssetsParam>("""{"Amount":@Price,"Experience":1}"""),
        Form<ResetDataParam>("""{"Coins":1,"From":"a","Fuel":2,"Level":3,"Notes":4}"""),
        Form<RewardPlayerParam>("""{"ConsumedByServer":true,"Content":"a","FromPlayerID":"a","Source":"a","Type":"a"}"""),
        Form<PlayerTokenParam>("""{"PlayerToken":{"Amount":5,"Type":1}}"""),
        Form<DeveloperGiftParam>("""{"DeveloperGift":"June2024"}"""),
        Form<IAPBundleOfferParam>("""{"Offer":@Offer,"OfferIndex":1}"""),
        Form<CodeNameParam>("""{"Code":"a","Name":"a"}"""),
        Form<CompanyInfoParam>("""{"CompanyLogo":@CompanyLogo,"CompanyName":"a"}"""),
        Form<LoginAppleParam>("""{"AuthorizationCode":"a","IdentityToken":"a","User":@User}"""),
        Form<LoginAppleResultParam>("""{"SwitchProfile":true,"User":@User}"""),
        Form<InvitationReceivedParam>("""{"FromPlayerID":"a","Source":"a"}"""),
        Form<ScoreListParam>("""{"ScoreList":[@Score]}"""),
        Form<IDNameLevelSimulationVersionParam>("""{"ID":"a","Level":1,"Name":"a","SimulationVersion":2}"""),
        Form<CollectibleParam>("""{"Type":"Ad"}"""),
        Form<TaskActionParam>("""{"Action":"ViewCompetition"}"""),
        Form<TutorialModuleParam>("""{"CurrentCheckpoint":1,"ModuleName":"a","TotalCheckpoints":2}"""),
        Form<GamePlayStartParam>("""{"ExpireExperiments":["a"]}"""),
        Form<InventoryEntityParam>("""{"IsSupportGift":true,"Item":{"Item":null}}"""),
        Form<InventoryReplaceEntityParam>("""{"Item":{"Item":null},"ReplaceAt":1}"""),
        Form<InventoryUpgradeParam>("""{"Price":1,"ToLevel":2}"""),
        Form<CaptainLogParam>("""{"Message":"a","ShipId":1,"Timestamp":2}"""),
        Form<TradeDealDataParam>("""{"DockIndex":1,"SeaportID":2,"ShipID":3,"SlotIndex":4}"""),
        Form<TradeDealGenerateRequest>("""{"ID":1,"Index":2,"IsPurchase":true,"IsReward":true}"""),
        Form<TradeDealParam>("""{"Requests":[{"Amount":2,"Type":"Wood"}],"Rewards":[{"Reward":null}],"TradeCityType":"a"}"""),
        Form<TradeDealReceiveParam>("""{"ID":1,"SlotParams":[@Slot]}"""),
        Form<TradeDealSlotParam>("""{"DataParam":@Deal,"Index":1,"IsPurchase":true,"IsReward":true}"""),
        Form<EventParam>("""{"Event":1}"""),
        Form<EventIndexParam>("""{"Event":1,"Index":2}"""),
        Form<EventLeaderboardParam>("""{"Event":1,"Leaderboard":[@Rank]}"""),
        Form<EventLeagueParam>("""{"Event":1,"League":2}"""),
        Form<EventTierParam>("""{"Event":1,"Tier":2}"""),
        Form<EventTimestampParam>("""{"Event":1,"Timestamp":2}"""),
        Form<ContractAcceptedParam>("""{"Index":1}"""),
        Form<ContractCollectedParam>("""{"Index":1}"""),
        Form<ContractCreationParam>("""{"Contract":null,"EntityID":1,"Index":2,"IsReroll":true}"""),
        Form<ProfileBorderParam>("""{"Profile":"a","Border":"Gold"}"""),
        Form<ProfileCompanyInfoParam>("""{"Profile":"a","CompanyLogo":@CompanyLogo,"CompanyName":"a"}"""),
        Form<ProfileCompanyNameParam>("""{"Profile":"a","CompanyName":"a"}"""),
        Form<ProfileCompanyValueParam>("""{"Profile":"a","CompanyValue":1}"""),
        Form<ProfileLevelParam>("""{"Profile":"a","Level":1}"""),
        Form<ProfileSetParam>("""{"Profile":"a","Border":"Gold","CompanyLogo":@CompanyLogo,"CompanyName":"a","CompanyValue":1,"Level":2,"SimulationVersion":3,"UseFacebookImage":true}"""),
        Form<ProfileTargetParam>("""{"Profile":"a","Target":"a"}"""),
        Form<ProfileTimestampParam>("""{"Profile":"a","Timestamp":1}"""),
        Form<ProfileInfoRoleParam>("""{"Profile":@Profile,"Role":"Director"}"""),
        Form<ProfileIDPriceParam>("""{"Profile":"a","ID":"a","Price":@Supplies}"""),
        Form<ProfileIDPriceEndParam>("""{"Profile":"a","End":1,"ID":"a","Price":@Supplies}"""),
        Form<AllianceParam>("""{"Alliance":1}"""),
        Form<AllianceTargetParam>("""{"Alliance":1,"Target":"a"}"""),
        Form<AllianceCreationParam>("""{"Description":"a","EnlistmentLevelRequirement":1,"EnlistmentMode":"Invite","Language":"a","Logo":@Logo,"Name":"a","Region":"a","Tags":["a"]}"""),
        Form<AllianceCreationResultParam>("""{"Boosters":@Boosters,"CostNotesCreate":1,"CostNotesLogo":2,"Description":"a","EnlistmentLevelRequirement":3,"EnlistmentMode":"Invite","ID":4,"Language":"a","Logo":@Logo,"LogoOwnedParts":@OwnedParts,"Name":"a","Perks":@Perks,"Profile":@Profile,"Project":@Project,"Region":"a","Tags":["a"],"Tasks":[@Task]}"""),
        Form<AllianceJoinParam>("""{"Alliance":@Alliance,"Profiles":[@Profile],"Tasks":[@Task]}"""),
        Form<AllianceLogoParam>("""{"Alliance":1,"Logo":@Logo}"""),
        Form<AllianceMemberApplicationParam>("""{"Alliance":1,"Letter":"a"}"""),
        Form<AllianceMemberApplicationResultParam>("""{"Alliance":1,"Letter":"a","Profile":@Profile}"""),
        Form<AlliancePriceAmountParam>("""{"Alliance":1,"Amount":@Supplies}"""),
        Form<AllianceCurrencyPurchaseParam>("""{"Profile":"a","Amount":@Supplies,"Notes":1,"Value":2}"""),
        Form<AllianceProfanityCheckParam>("""{"Content":"a","Type":2}"""),
        Form<AllianceProfileLogoPriceParam>("""{"Alliance":1,"Logo":@Logo,"Price":@Supplies,"Profile":"a"}"""),
        Form<AllianceProjectLeaderboardParam>("""{"Leaderboard":[@Summary],"Rank":1}"""),
        Form<AllianceProjectProgressParam>("""{"Currencies":@Supplies,"Experience":1,"Points":2,"Profile":"a","Value":3}"""),
        Form<AllianceProjectSwitchParam>("""{"Project":1,"Tasks":[@Task],"Winners":[@Summary]}"""),
        Form<AllianceProjectTaskGenerationResultParam>("""{"Tasks":[@Task]}"""),
        Form<AllianceProjectTaskSelectionParam>("""{"Alliance":1,"Project":2,"RelatedProductRequiredAmount":3,"RelatedProductType":"a","Type":"PremiumTask","Variant":4}"""),
        Form<AllianceProjectTaskSelectionResultParam>("""{"EndStamp":1,"RelatedProductRequiredAmount":2,"RelatedProductType":"a","Type":"PremiumTask","Variant":3}"""),
        Form<AllianceRoleChangeParam>("""{"Alliance":1,"FromRole":"Director","Target":"a","ToRole":"Director"}"""),
        Form<AllianceRoleChangeResultParam>("""{"Profile":"a","Target":"a","Role":"Director"}"""),
        Form<AllianceSearchParam>("""{"EnlistmentLevelRequirement":1,"EnlistmentMode":"Invite","Language":"a","LevelMin":2,"MembersCountMax":3,"MembersCountMin":4,"Name":"a","Region":"a","Tags":["a"]}"""),
        Form<AllianceSearchResultParam>("""{"All":[@Summary],"Suggested":[@Summary]}"""),
        Form<AllianceSettingsParam>("""{"Alliance":1,"Description":"a","EnlistmentLevelRequirement":2,"EnlistmentMode":"Invite","Language":"a","Logo":@Logo,"Name":"a","Region":"a","Tags":["a"]}"""),
        Form<IDLevelParam>("""{"ID":"a","Level":1}"""),
        Form<IDLevelPriceParam>("""{"ID":"a","Level":1,"Price":@Supplies}"""),
        Form<ProjectRewardsCollectionParam>("""{"PersonalReward":"BoostNotes","TierRewards":["Fuel"]}"""),
        Form<ProjectRewardsCollectionResultParam>("""{"PersonalReward":"BoostNotes","TierRewards":["Fuel"],"Tasks":[@Task]}"""),
        Form<ChatMessageParam>("""{"Chat":"a","Message":"a"}"""),
        Form<ChatTimestampMessageProfileParam>("""{"Chat":"a","Message":"a","Profile":@Profile,"Timestamp":1}"""),
        Form<ChatTimestampParam>("""{"Chat":"a","Timestamp":1}"""),
        Form<HandshakeParam>("""{"Protocol":"a"}"""),
        Form<HandshakeReplyParam>("""{"Protocol":"a","Reply":true}"""),
        Form<Sepion.HandshakeParam>("""{"mode":"a","protocol":"b"}"""),
        Form<Sepion.HandshakeReplyParam>("""{"mode":"a","protocol":"b","reply":true}"""),
        Form<Sepion.InitRequestParam>("""{"advertising_id":"a","build":1,"device":"b","device_stored":"c","installation":"d","instance":"e","local":true,"notification_token":"f","player":"","region":"g","sbs_version":195,"store":"h","system_info":null,"version":"i"}"""),
        Form<Sepion.InitResponseParam>("""{"error":"a","force_update":true,"id":"b","no_downgrade":true,"redirect":{"host4":"c","host6":"d"},"server":{"host4":"e","host6":"f","port":1}}"""),
    ];

    /// <summary>
    /// NUnit takes the rows from the static Forms, and the function in each row knows the type, so
    /// this method needs no type parameter. A payload passes if its text survives the way through
    /// the object: for LevelParam, the text with Level 1 becomes an object and then text again.
    /// Were that member renamed, the 1 would find no place, and the written text would carry the
    /// new name with a default value. An exception while reading or writing fails just the one
    /// case.
    /// </summary>
    [TestCaseSource(nameof(Forms))]
    public void APayloadKeepsItsForm(Func<string, string> readAndWrite, string form)
    {
        foreach (var (name, part) in Parts) form = form.Replace(name, part);
        // Needs the expanded text, since the names with @ are no JSON. Reading happens here and
        // not while the table is built: an exception in the static initializer would take down the
        // whole class, while here it belongs to one case. The result is made from the object
        // alone, so whatever the type doesn't keep is missing from it, and whatever the type
        // writes beyond the sample is added. Both show up in the comparison.
        var written = readAndWrite(form);
        Assert.That(JToken.DeepEquals(JToken.Parse(written), JToken.Parse(form)), $"{written}\nin place of\n{form}");
    }

    /// <summary>
    /// Keeps the table complete: a payload type with a new name fails here until it gets a row in
    /// Forms. The check goes by names and doesn't look at the samples, which are the matter of
    /// APayloadKeepsItsForm. It runs one way only, from the assembly to the table; the other way
    /// needs no test, because a row whose type is gone doesn't compile.
    /// </summary>
    [Test]
    public void EveryPayloadHasAForm()
    {
        // Form sets each test name to the bare name of the type, so the test names double as the
        // list of covered types. Whoever changes that naming must change this comparison too, or
        // covered types will be reported as missing. A generic type's name holds the number of its
        // type parameters but not the types themselves, so AmountParam of int and AmountParam of
        // decimal have the same name, and one row is enough for this check. The name has no
        // namespace either: HandshakeParam and Sepion.HandshakeParam count as one here.
        var known = Forms.Select(form => form.TestName);
        // GetTypes returns non-public and nested types as well, so a payload needs no registration
        // to be found. Two base classes are asked for, because the payloads of Sepion derive from
        // a ParamBase of their own. IsSubclassOf holds for indirect descendants but not for the
        // class itself, so neither base class calls for a row, and abstract classes in between are
        // left out because they have no objects to write. A generic payload turns up once, as its
        // open definition, whatever types the rows close it with.
        var all = typeof(ParamBase).Assembly.GetTypes().Where(type => type is { IsAbstract: false }
            && (type.IsSubclassOf(typeof(ParamBase)) || type.IsSubclassOf(typeof(Sepion.ParamBase))));
        // Except is a set difference, so repeated names, such as those of the IDParam rows, count
        // once and the order plays no part. What remains are the names without a row, and NUnit
        // prints them when the test fails: if LevelParam lost its row, the failure would show that
        // single name. The names in Forms are gathered only now, as Select runs when it is
        // enumerated.
        Assert.That(all.Select(type => type.Name).Except(known), Is.Empty);
    }

    /// <summary>
    /// The explicit type of the parameter lets the compiler give the lambda the type
    /// Func&lt;string, string&gt;, which it can't take from TestCaseData, as that accepts plain
    /// objects; the test method expects the same type. Nothing is read before the test calls the
    /// function. SetName replaces the name that NUnit would build from the arguments, sample text
    /// included, and EveryPayloadHasAForm depends on it. Rows that close one generic type
    /// differently, such as IDParam of int and of string, therefore appear under the same name in
    /// the test results.
    /// </summary>
    private static TestCaseData Form<T>(string form) => new TestCaseData((string text) => JSON.To(JSON.From<T>(text)), form).SetName(typeof(T).Name);
}
