using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Vehicles;

/// <summary>The name of a vehicle, and its pictures.</summary>
public sealed partial class VehicleData
{
    public string VariantOrType => IsVariant ? Variant : TypeInfo.Type;
    public bool IsVariant => Variant.Length > 0;
    public override string TypeName => VariantOrType;
    public override string CommonType => "Vehicles/" + TypeName;

    /// <summary>The pictures; none for a variant that has none of its own.</summary>
    public ObjectParams.VehicleInfo? ObjectParamsInfo
    {
        get
        {
            var info = ObjectParams.Current.VehicleInfos.Find(info => info.Type == TypeInfo.Type);
            return IsVariant ? info?.VariantInfos.Find(variant => variant.Type == Variant) : info;
        }
    }

    public ObjectParams.VehicleInfo GetObjectInfo() => TypeInfo.GetObjectInfo(Variant);
    public Sprite? GetSprite() => GetLevelSprite(Level, TypeInfo, Variant);

    /// <summary>Levels outside the table show the nearest one.</summary>
    public static Sprite? GetLevelSprite(int level, Parameters.VehicleInfo typeInfo, string variant) =>
        ObjectParams.Current.VehicleInfos.Exists(info => info.Type == typeInfo.Type)
            ? typeInfo.GetObjectInfo(variant).LevelInfos[Math.Clamp(level - 1, 0, typeInfo.LevelInfos.Count - 1)].Sprite
            : null;

    public override string GetLocalizedName() => LocalizationHelper.GetLocalizedName(this);

    /// <summary>The name of the plain type.</summary>
    public string GetLocalizedNameBase() => LocalizationHelper.GetLocalizedName(this, forceBaseName: true);

    public string GetAnalyticsName() => string.Concat(TypeInfo.Type.Split(' ', '(', ')', '.', '-'));
}
