/*
 * Fills the slots of Presenters with the client's own objects, which turn what the simulation
 * reports into screens, views and sounds. FirstScene.Open calls Install before it creates the
 * loader, and passes GameScenes.HasLand to say whether the views are wanted. Install goes on to
 * InstallViews in that case, which can also be called alone. Every call makes new objects and
 * replaces those installed before.
 */
using Client.Alliances;
using Client.Boosters;
using Client.Chat;
using Client.Connection;
using Client.Contracts;
using Client.DailyRewards;
using Client.Inventories;
using Client.Jobs;
using Client.LiveEvents;
using Client.Rewards;
using Client.Sequences;
using Client.Services.Analytics;
using Client.Services.Platform;
using Client.Shopping;
using Client.Sounds;
using Client.Views;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Views.Roads;
using Client.Views.Towns;
using Client.Views.Vehicles;
using Simulation;

namespace Client.Startup;

/// <summary>Lets the player see and hear what the model does.</summary>
public static class ClientPresenters
{
    /// <summary>Before the first world is loaded.</summary>
    /// <param name="withViews">False where there is no land for them to stand on.</param>
    public static void Install(bool withViews = true)
    {
        Presenters.Clock = new ClockPresenter();
        Presenters.Account = new AccountPresenter();
        Presenters.Players = new PlayerPresenter();
        Presenters.Analytics = new AnalyticsPresenter();
        Presenters.Support = new SupportPresenter();
        Presenters.Rewards = new RewardPresenter();
        Presenters.Orders = new OrderPresenter();
        Presenters.Jobs = new JobPresenter();
        Presenters.Contracts = new ContractPresenter();
        Presenters.Boosters = new BoosterPresenter();
        Presenters.Shop = new ShopPresenter();
        Presenters.Inventory = new InventoryPresenter();
        Presenters.DailyRewards = new DailyRewardPresenter();
        Presenters.LiveEvents = new LiveEventPresenter();
        Presenters.Alliances = new AlliancePresenter();
        Presenters.Chat = new ChatPresenter();
        Presenters.Surveys = new SurveyPresenter();
        // With false, the eight slots of InstallViews keep what they held, Sounds among them:
        // sound is installed along with the land.
        if (withViews) InstallViews();
    }

    /// <summary>The world alone, without any screen.</summary>
    public static void InstallViews()
    {
        // GameLoader hands each road, town, vehicle and so on to this one while it builds the
        // world, so the slot has to be filled before a world arrives.
        Presenters.Entities = new EntityPresenter();
        Presenters.Roads = new RoadPresenter();
        Presenters.Vehicles = new VehiclePresenter();
        Presenters.Routes = new RoutePresenter();
        Presenters.Cities = new CityPresenter();
        Presenters.Buildings = new BuildingPresenter();
        Presenters.Harbour = new HarbourPresenter();
        Presenters.Sounds = new SoundPresenter();
    }
}
