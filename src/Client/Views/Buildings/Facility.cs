/*
 * Shows a production site, with its building, scaffolding, yard and sound. Create copies the
 * template and requests the clip; the callback from Complete then loads the look, restores the
 * scaffolding, sets the sound, builds the yard and decides whether the site is active. Later
 * changes of level come in through SetLevelInfo, which replaces the mesh and clears the
 * scaffolding. Show and Hide share one tween, and each finishes the running one before it reads
 * the scale.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Hud.Prompts;
using Client.Routes;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Sound;
using Engine.Tweening;
using Simulation;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Views.Buildings;

/// <summary>Shows a factory, farm or mine.</summary>
public sealed class Facility : Building<FacilityData>
{
    private const float Growing = 0.5f; // seconds

    private static readonly Vector3 NewsOffset = new(0, 28, 0);

    private SceneObject? _constructionGo, _meshObject;
    private SmartAudioSource? _smartAudio;
    private Tween? _tween;

    /// <summary>A facility is complete once its sound has arrived, or is known to be missing.</summary>
    public static Facility Create(FacilityData facility, bool createOverlay)
    {
        // Both checks come before the copy is made, so a type without looks throws and leaves no
        // half-built view behind.
        var looks = ObjectParams.Current.FacilityInfos.Find(look => look.Type == facility.TypeInfo.Type)
            ?? throw new KeyNotFoundException($"Did not find type info for facility {facility.TypeInfo.Type}");
        if (looks.LevelInfos.Count == 0) throw new ArgumentException($"Facility info {facility.TypeInfo.Type} does not have level infos!");

        var view = Create<Facility>(ObjectParams.Current.FacilityTemplate, facility, ClientGlobalSceneObjects.Facilities, facility.ToString());
        AudioAssetManager.Instance.GetFacilityAudioClip(facility.TypeInfo.Type, view.Complete(createOverlay), () => view.Complete(createOverlay)(null));
        return view;
    }

    public Parameters.FacilityUpgradeLevelInfo? GetUpgradeLevelInfo() => Data.GetUpgradeLevel();

    public override void UpdateLoadingStation()
    {
        // One platform is the base: no upgrade level gives 0 + 1 = 1, and two additional platforms
        // give 3.
        if (Data.RoadConnections.Count > 0) UpdateLoadingStation((GetUpgradeLevelInfo()?.AdditionalPlatforms ?? 0) + 1);
    }

    /// <summary>Takes scaffolding away, too: whoever builds says so again.</summary>
    public void SetLevelInfo()
    {
        _meshObject?.Destroy();
        _meshObject = null;
        UpdateObject();
        UpdatePositionRotation();
        SetUnderConstruction(false);
        InitRenderers(Object);
        UpdateAnimation();
    }

    public void UpdateObject()
    {
        if (!_meshObject.IsAlive())
        {
            var looks = ObjectParams.Current.FacilityInfos.Find(look => look.Type == Data.TypeInfo.Type);
            // Levels count from 1, so level 1 reads entry 0. An unknown type, too, ends in the log
            // and not in an exception.
            if (looks?.LevelInfos[Data.LevelInfo.Level - 1].Template?.Load() is not { } template)
            {
                Logger.LogError("There is no look for the factory", Data.TypeInfo.Type, "at level", Data.Level);
                return;
            }
            _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        }
        Building.SetLocalPos(Vector3.Zero, _meshObject);
        ReapplyGrayout();
    }

    /// <summary>A building site in place of the building.</summary>
    public void SetUnderConstruction(bool underConstruction)
    {
        // Stands before the early return, because the mesh may be freshly spawned while the
        // scaffolding is already as it should be.
        _meshObject?.SetActive(!underConstruction);
        // A living scaffold is the record of the current state, so repeating a call takes no
        // second one from the pool.
        if (underConstruction == _constructionGo.IsAlive()) return;
        if (underConstruction)
        {
            var template = ObjectParams.Current.FacilityUnderConstructionTemplate?.Load();
            _constructionGo = FPool.GetObject(template, trackObject: false);
            if (_constructionGo is null) return;
            // Position, rotation and scale are all written after parenting, so what an earlier use
            // in the pool left behind doesn't count. The scale is the template's own, which need
            // not be 1.
            _constructionGo.SetParent(Object);
            (_constructionGo.LocalPosition, _constructionGo.LocalRotation, _constructionGo.LocalScale) = (Vector3.Zero, Quaternion.Identity, template!.LocalScale);
            _constructionGo.SetActive(true);
        }
        else
        {
            FPool.ReleaseObject(_constructionGo);
            // Forgotten once it is back in the pool, since it may serve another facility next.
            _constructionGo = null;
        }
    }

    public void SetAudio(AudioClip? clip)
    {
        // Inactive objects are searched as well, because the sound is set before the facility may
        // be switched on. A null clip leaves it silent.
        if (!_smartAudio.IsAlive()) _smartAudio = Object.GetFirstBelow<SmartAudioSource>(evenInactive: true);
        _smartAudio?.Audio = clip;
    }

    public void ResetRenderers() => GrayoutHelper.ResetRenderers();
    public override void UpdateAnimation() => UpdateAnimation(Data.RouteCount);

    public void LevelUp()
    {
        Presenters.Sounds.Play(UIAudioTypes.UpgradeFacility);
        LevelUpEffect.Play(Object.Position);
        // the first construction is no news: the player has just placed it
        if (Data.Level == 1) return;

        var news = Term.Of("General/PROMPT_FACILITY_LEVEL_UP_PARAMS_01", Data.GetLocalizedName(), Data.Level);
        MapNews.Tell(WorldPosition + NewsOffset, news);
    }

    public void Show()
    {
        // a running farewell would switch it off again
        _tween?.Complete();
        // Read after the running tween is completed. Taken halfway through a farewell, say at 0.4
        // of full size, it would become the size the facility grows back to.
        var size = Object.LocalScale;
        Object.LocalScale = Vector3.Zero;
        Object.SetActive(true);
        _tween = Object.ScaleTo(size, Growing).SetEase(Ease.OutBounce);
    }

    public void Hide()
    {
        _tween?.Complete();
        var size = Object.LocalScale;
        _tween = Object.ScaleTo(0, Growing).SetEase(Ease.OutBounce).OnComplete(() =>
        {
            Object.SetActive(false);
            // Restored once the object is inactive, so that the next Show reads the full size and
            // not 0.
            Object.LocalScale = size;
        });
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!IsBlocked(RaycastFlags.Facility) && TakesTap(typeof(UIRouteCreatorPanel))) PointerSelect();
    }

    public override void PointerSelect()
    {
        CameraScript.Current?.SetSafePosition(Data.Position);
        UIManager.Current?.FacilitySelected(Data, updateSelection: true, skipRoadCheck: false);
    }

    /// <summary>
    /// The invariant culture gives the key the same digits whatever language the player uses.
    /// </summary>
    protected override void OnStart() =>
        TutorialTrigger.EntityDatabase.AddWorldEntityToDb(Data.ID.ToString(System.Globalization.CultureInfo.InvariantCulture), Object);

    private Action<AudioClip?> Complete(bool createOverlay) => clip =>
    {
        // The clip may arrive after the facility has been deleted, and then there is nothing left
        // to finish.
        if (IsDestroyed) return;
        SetLevelInfo();
        // SetLevelInfo has just removed the scaffolding, so a running upgrade has to put it back.
        SetUnderConstruction(Data.UpgradeStatus.Upgrading);
        SetAudio(clip);
        UpdateLoadingStation();
        // A facility without an area counts as locked and stays inactive, although it is otherwise
        // complete.
        Object.SetActive(Data.Area is { Unlocked: true });
        if (createOverlay) OnEntitySpawned(Data.Sandbox);
    };
}
