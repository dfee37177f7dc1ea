using Client.Country;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Catalog.Props;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Chooses what stands beside a road at one place, on which side, and turned which way.</summary>
public static class RoadProp
{
    private const float Growing = 0.5f; // seconds

    /// <param name="index">The index of the place, from the start of the road.</param>
    /// <param name="count">The number of all its places.</param>
    /// <param name="pos">0 to 1 along the road.</param>
    /// <param name="road">Beside which it stands.</param>
    /// <param name="animate">True to let it grow.</param>
    /// <param name="layerHelpers">The last thing of each kind on this road, by its place in the pool.</param>
    public static void SetPropPoint(int index, int count, float pos, RoadData road, bool animate, Dictionary<string, int> layerHelpers)
    {
        if (GetPropInfo(index, count, road.Level, layerHelpers, out _) is not { } prop || prop.Template?.Load() is not { } template) return;

        var side = prop.Placement switch
        {
            PropPlacement.Both => PropPlacement.Right,
            PropPlacement.RandomSide => Dice.Shared.Value >= 0.5f ? PropPlacement.Left : PropPlacement.Right,
            var fixedSide => fixedSide,
        };
        var isOnRight = side == PropPlacement.Right;
        Place(side, isOnRight, animate);
        if (prop.Placement is PropPlacement.Both or PropPlacement.RandomSide) Place(isOnRight ? PropPlacement.Left : PropPlacement.Right, !isOnRight, false);

        void Place(PropPlacement placement, bool flip, bool grows)
        {
            var thing = FPool.GetObject(template, trackObject: false)!;
            thing.SetParent(ClientGlobalSceneObjects.RoadProps);
            thing.LocalScale = grows ? Vector3.Zero : Vector3.One;
            if (grows) thing.ScaleTo(1, Growing);

            Vector3 normal = road.Spline.GetNormal(pos), direction = road.Spline.GetDirection(pos);
            thing.Rotation = GetPropRotation(prop.Rotation, template.LocalRotation, prop.SetRotation, normal, direction, flip);
            thing.Position = GetPropPosition(placement, road.GetWorldPoint(pos), normal, road.LevelInfo.HalfRoadWidth * 0.5f, prop.Offset, flip);
            thing.Get<RoadsideProp>()?.UpdateProp(road);
            road.ClientScript?.AddProp(thing);
        }
    }

    /// <summary>None where nothing stands.</summary>
    public static PropPoolObject? GetPropInfo(int index, int count, int level, Dictionary<string, int> layerHelpers, out List<PropLayer> layers)
    {
        layers = GetPropLayers(index, count, level);
        foreach (var layer in layers)
        {
            if (ObjectParams.Current.PropPools.Find(pool => pool.Type == layer.Pool) is not { } pool) continue;
            var selected = layerHelpers.GetValueOrDefault(layer.Type, -1);
            var prop = GetProp(pool, level, layer.RetainSelected, ref selected);
            layerHelpers[layer.Type] = selected;
            return prop;
        }
        return null;
    }

    public static List<PropLayer> GetPropLayers(int index, int count, int level)
    {
        List<PropLayer> chosen = [];
        foreach (var layer in ObjectParams.Current.PropLayers)
        {
            if (!IsInLevelRange(layer, level) || !Applies(layer, index, count)) continue;
            chosen.Add(layer);
            if (!layer.Inclusive) break;
        }
        return chosen;
    }

    public static bool IsInLevelRange(PropLayer layer, int level) => !layer.IsUsingLevels || layer.StartLevel <= level && level <= layer.EndLevel;

    /// <param name="pool">To choose from.</param>
    /// <param name="level">The road's level. The things for the nearest lower level replace all others.</param>
    /// <param name="keep">Take the same as last time.</param>
    /// <param name="selectIndex">The index of the thing that was taken, -1 for nothing yet.</param>
    public static PropPoolObject? GetProp(PropPool pool, int level, bool keep, ref int selectIndex)
    {
        if (pool.PoolObjects.Count == 0) return null;
        if (keep && selectIndex >= 0) return pool.PoolObjects[selectIndex];

        var candidates = pool.PoolObjects.FindAll(prop => prop.ReferenceLevel < level);
        if (candidates.Count == 0) return null;
        var nearest = candidates.Max(prop => prop.ReferenceLevel);
        candidates.RemoveAll(prop => prop.ReferenceLevel != nearest);
        var drawn = candidates.GetRandomWeighted(prop => prop.RandomWeight);
        selectIndex = pool.PoolObjects.IndexOf(drawn);
        return drawn;
    }

    public static Quaternion GetPropRotation(PropRotation rotation, Quaternion original, Vector3 set, Vector3 normal, Vector3 dir, bool flip) => rotation switch
    {
        PropRotation.Original => original,
        PropRotation.FaceRoadCenter => Quaternion.Look(flip ? -normal : normal),
        PropRotation.FaceRoadDirection => Quaternion.Look(flip ? -dir : dir),
        PropRotation.Random => Quaternion.AngleAxis(Dice.Shared.Range(0f, 360f), Vector3.Up),
        PropRotation.Set => Quaternion.Euler(set),
        _ => Quaternion.Identity,
    };

    public static Vector3 GetPropPosition(PropPlacement placement, Vector3 worldPos, Vector3 normal, float roadOffset, float offset, bool flip) => placement switch
    {
        PropPlacement.Right => worldPos + (roadOffset + offset) * normal,
        PropPlacement.Both when flip => worldPos + (roadOffset + offset) * normal,
        PropPlacement.Left or PropPlacement.Both => worldPos - (roadOffset + offset) * normal,
        _ => worldPos,
    };

    private static bool Applies(PropLayer layer, int index, int count)
    {
        if (layer.Rule == PropRule.EveryNth && (layer.RuleEveryNth == 0 ? index != 0 : index % layer.RuleEveryNth != 0)) return false;
        if (Dice.Shared.Value > layer.RuleChance) return false;
        return layer.Rule == PropRule.EveryNth || index == (int)MathF.Round(layer.RuleIndexPos * count);
    }
}
