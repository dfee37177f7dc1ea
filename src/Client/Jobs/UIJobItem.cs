/*
 * Draws one job and works out where its next step is done. Set fills the card and picks, from the
 * first unfinished task, a place text, an optional action and an optional town, which it keeps in
 * _place, _lead and _town. A later click runs LeadThere, which uses those three fields, so they
 * are only as fresh as the last Set.
 */
using Client.Cameras;
using Client.Flows;
using Client.Garage;
using Client.Hud.Prompts;
using Client.Shopping;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;

namespace Client.Jobs;

/// <summary>The card of one job.</summary>
public sealed class UIJobItem : Component
{
    public StagePicture Icon = null!;
    public Label NameLabel = null!;
    public UIProgressElement ProgressElement = null!;
    public UIJobTaskElement TaskTemplate = null!;

    /// <summary>Where the next thing is done. A click on the card leads there.</summary>
    public Label Place = null!;
    public Slider ProgressSlider = null!;
    public Marker Tick = null!;

    private string _place = "";
    private Action? _lead;
    private CityData? _town;

    public static UIJobItem Create(Spot parent)
    {
        var card = Part.Row(parent, "job", 26).Padded(14, 14);
        card.Padding = card.Padding with { Right = 28 };
        Part.Ground(card, "plate/fact");
        var item = new UIJobItem { Icon = StagePicture.Create(card, zoom: 0.8f).Wide(230).High(198) };
        item.Tick = Marker.Create(item.Icon, Tone.Green, "CheckBold").At(Alignment.UpperLeft, 8, 8, 48, 48);

        var words = Part.Column(card, "words", 14).StretchingChildren().Wide(0).Stretching();
        var head = Part.Row(words, "head", 12).High(44);
        item.NameLabel = TextStyle.Large.Write(head).Wide(0).Stretching();
        item.ProgressElement = UIProgressElement.CreateTag(head);
        item.TaskTemplate = UIJobTaskElement.Create(Part.Column(words, "tasks", 6).StretchingChildren()).Hidden();
        item.Place = TextStyle.Body.Write(words).Tinted(Palette.SoftInk).High(26);
        item.ProgressSlider = Bar.Create(words, Tone.Green).High(26);
        // This also provides the Button that Set fetches from the card to enable or disable.
        card.Clickable(item.LeadThere, growth: 0.01f);
        return card.Object.Add(item);
    }

    public void Set(GoalSystem.Goal job)
    {
        Icon.Show(job.GetIconSprite(), job.IsComplete ? Tone.Green : Tone.Blue);
        Tick.SetActive(job.IsComplete);
        NameLabel.Say(Term.Of(job.GetNameLocalized));
        ProgressElement.Set(job.GetCount(), job.GetRequirement(), UIProgressElement.ShortFromThousands);

        // A single task would only repeat the card's count.
        TaskTemplate.ShowEach(job.Tasks, (line, task) => line.Set(task, jobHidden: false, hideProgress: job.Tasks.Count == 1));
        // Null when all tasks are complete; the switch then falls to its last arm, which hides the
        // place line and disables the button.
        var next = job.Tasks.Find(static task => !task.IsCompleted())?.Data?.Task;
        // The town is looked up apart from the lead, so a click can do both: for BuildRoad it
        // moves the camera to the town and then opens building.
        _town = FindTown(next);
        (_place, _lead) = next switch
        {
            GoalSystem.BuyVehicle buy => ("Jobs/AT_GARAGE", () => UIGaragePanel.Current?.ShowShop(type: buy.Type)),
            GoalSystem.UpgradeVehicle => ("Jobs/AT_VEHICLE", static () => UIGaragePanel.Current?.Show()),
            GoalSystem.Place or GoalSystem.BuildRoad => ("Jobs/AT_BUILD", static () => UIManager.Current?.NavigateToBuild()),
            GoalSystem.Delivery delivery when !HasPlace(delivery.Source) => ("Jobs/AT_BUILD", () => UIGameShop.Current?.NavigateToFactory(delivery.Source)),
            GoalSystem.IResourceTask task when FindCargoWithoutCarrier(task) is { } cargo => ("Jobs/AT_GARAGE", () => UIGaragePanel.Current?.ShowShop(cargo)),
            GoalSystem.Upgrade => ("Jobs/AT_BUILDING", null),
            GoalSystem.UpgradeRoad => ("Jobs/AT_ROAD", null),
            GoalSystem.Delivery or GoalSystem.CompleteCityRequest or GoalSystem.CityLevelUp => ("Jobs/AT_TOWN", null),
            _ => ("", (Action?)null),
        };
        Place.Say(_place).SetActive(_place.Length > 0);
        Get<Button>()!.Enabled = _place.Length > 0;
        // Counts and requirements are summed over the tasks: 3 of 10 and 5 of 10 give 8 / 20 =
        // 0.4. Math.Max keeps the divisor at 1 or more when there is nothing to require.
        ProgressSlider.Value = (float)job.Tasks.Sum(static task => task.Count) / Math.Max(1, job.Tasks.Sum(static task => task.Requirement));
    }

    /// <summary>Whether there is one of the kind that the goods must come from.</summary>
    private static bool HasPlace(string path) =>
        !path.StartsWith(Matcher.Facility, StringComparison.Ordinal) || SandboxData.Client!.FacilityList.Exists(place => Matcher.MatchPath(path, place.CommonType));

    /// <summary>None of the company's vehicles takes it, such as passengers before the first bus.</summary>
    private static Parameters.TransportableInfo? FindCargoWithoutCarrier(GoalSystem.IResourceTask task) =>
        Matcher.PathToSimple(task.Resource, out _, out var type) && Parameters.Current.TransportableInfos.TryGetValue(type, out var cargo)
        && !SandboxData.Client!.VehicleList.Exists(vehicle => vehicle.TypeInfo.CanTransport(cargo)) ? cargo : null;

    /// <summary>The one that the task names, if the player can go there yet.</summary>
    private static CityData? FindTown(GoalSystem.TaskData? task)
    {
        var path = task switch
        {
            GoalSystem.BuildRoad road => road.Target.Item1,
            GoalSystem.ITargetedTask<string> other => other.Target,
            _ => null,
        };
        // A town whose area is missing or locked is not returned, so the camera stays where it is.
        return SandboxData.Client!.Cities.Find(town => town.CommonType == path && town.Area is { Unlocked: true });
    }

    /// <summary>What is done on the map is only named there: the player chooses the order or the road.</summary>
    private void LeadThere()
    {
        // During the tutorial a click on the card does nothing.
        if (TutorialTrigger.IsActive) return;

        if (_town is not null) CameraScript.Current?.SetPositionOnNode(_town);
        if (_lead is not null)
        {
            BackButtonManager.TransitionToState(_lead);
            return;
        }
        // Reached by places without an action, such as AT_ROAD: go back to the default state, then
        // show the place as a hint.
        BackButtonManager.SetDefaultState();
        UIPromptManager.Hint(_place);
    }
}
