using Newtonsoft.Json;
using Simulation.Collision;
using Simulation.Localization;

namespace Simulation.Model.Entities;

/// <summary>Anything that has a place in the world.</summary>
public abstract class SandboxDataChildEntity : SandboxDataChild
{
    private static readonly Vector3 FocusOffset = new(5, 0, 5);

    private Vector3? _savedAngles;

    /// <summary>An entity that is in no registry, such as a bare obstacle.</summary>
    protected SandboxDataChildEntity() { }

    protected SandboxDataChildEntity(SandboxData sandbox, SerializedSandboxDataChildEntity data) : base(sandbox)
    {
        ID = data.ID;
        Level = data.Level;
        Position = data.Position;
        IsChecked = data.IsChecked;
        Rotation = Quaternion.Euler(data.Rotation);
        _savedAngles = new(Positive(data.Rotation.X), Positive(data.Rotation.Y), Positive(data.Rotation.Z));
        Register(data);
    }

    /// <summary>Its shape in the collision index; one that never collides until the kind sets its own.</summary>
    public ICollider Collider { get; set; } = new NonCollider();

    [JsonProperty] public int ID { get; set; }

    /// <summary>The player has looked at it since it was granted.</summary>
    [JsonProperty] public bool IsChecked { get; set; }

    /// <summary>From 1.</summary>
    [JsonProperty] public int Level { get; set; } = 1;

    [JsonProperty] public Vector3 Position { get; set; }

    [JsonProperty]
    public Quaternion Rotation
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            _savedAngles = null;
        }
    } = Quaternion.Identity;

    /// <summary>The rotation in degrees, 0 to 360. What was not turned since it was loaded keeps its angles to the last digit.</summary>
    public Vector3 Angles => _savedAngles ?? Rotation.EulerAngles;

    /// <summary>Where the camera looks to show it.</summary>
    public Vector3 FocusPosition => Position + FocusOffset;

    /// <summary>The kind and type in one text, as goals and statistics name it.</summary>
    public virtual string CommonType => "";

    public virtual string TypeName => "";

    public virtual ColliderDataLayer ColliderGetLayer()
    {
        Logger.LogError("Un-overridden ColliderDataLayer, returning Nothing");
        return ColliderDataLayer.Nothing;
    }

    public virtual ICollider ColliderGetNew()
    {
        Logger.LogError("Un-overridden ColliderGetNew, returning NonCollider");
        return new NonCollider();
    }

    public virtual string GetLocalizedName() => "";

    /// <summary>The name of a stop or a station has two lines otherwise.</summary>
    public string GetNameOnOneLine() => LocalizationHelper.OnOneLine(GetLocalizedName());

    public virtual int RelocationCost() => throw new NotSupportedException("No default relocation cost");

    /// <summary>Puts it away into the player's store.</summary>
    public virtual void Stash() => Logger.LogError("Un-overridden Stash, doing nothing");

    /// <summary>Takes it out of the world, and its view with it. Kinds undo their own part first.</summary>
    public virtual void Delete()
    {
        Presenters.Entities.Deleting(this);
        Sandbox.DataChildEntityDictionary.Remove(ID);
        Sandbox.DataChildEntityList.Remove(this);
        Sandbox = null!;
    }

    /// <summary>Makes room: trees under it disappear.</summary>
    public void RemoveSurroundings()
    {
        if (Sandbox.IsClient) Presenters.Entities.ClearTrees(this);
    }

    public override string ToString() => $"{GetType().FullName} {ID}";

    /// <summary>Enters the collision index with the shape that it has where it stands now.</summary>
    protected void AddNewCollider()
    {
        Collider = ColliderGetNew();
        Sandbox.Colliders.AddCollider(this, ColliderGetLayer());
    }

    /// <summary>The record of the saved level. Where the configuration has fewer levels by now, the last one holds.</summary>
    protected TLevel FindLevel<TLevel>(List<TLevel> levels)
    {
        var saved = Level;
        Level = Math.Clamp(saved, 1, levels.Count);
        if (Level != saved) LogErrorNoTrace("has no level", saved);
        return levels[Level - 1];
    }

    /// <summary>An angle a hair below 0 or below 360 snaps to the near side of 0, as rotations are read back.</summary>
    private static float Positive(float degrees) => degrees < -0.005729578f ? degrees + 360 : degrees > 359.99426f ? degrees - 360 : degrees;

    private void Register(SerializedSandboxDataChildEntity data)
    {
        if (!Sandbox.DataChildEntityDictionary.TryAdd(ID, this))
            Sandbox.LogWarningNoTrace("SandboxDataChildEntity ID conflict between", Sandbox.DataChildEntityDictionary[ID], "and", data);
        Sandbox.DataChildEntityList.Add(this);
    }
}
