/*
 * Tasks about supplying cities and facilities, and about raising a city's level. Each one serves
 * as pattern and as report: Match takes the pattern's own fields first and the report's second,
 * and every field compared has to fit. The texts are chosen by which fields the pattern fills in.
 * None of them looks at the world for a starting count, so their progress comes from reports.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Places;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    public class CityLevelUp : TaskDataTyped<CityLevelUp>, ITargetedTask<string>
    {
        /// <summary>
        /// The same value that the other tasks here use for a field that is not set, so a new
        /// pattern starts without a target.
        /// </summary>
        public string Target { get; set; } = Matcher.NONE;

        public override bool Match(CityLevelUp other) => Matcher.MatchPath(Target, other.Target);
        public override string GetDescription() => Texts.Format("General/TASK_LEVEL_UP_CITY_PARAM_0", Matcher.LocalizeTarget(Target));
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("City");
    }

    public class CompleteCityRequest : TaskDataTyped<CompleteCityRequest>, ITypedTask<RequestLength>, ITargetedTask<string>, IResourceTask
    {
        public string Resource { get; set; } = Matcher.NONE;
        public string Target { get; set; } = Matcher.NONE;
        public RequestLength Type { get; set; }

        /// <summary>
        /// Place, resource and length must all fit; one mismatch is enough to refuse the report.
        /// </summary>
        public override bool Match(CompleteCityRequest other) =>
            Matcher.MatchPath(Target, other.Target) && Matcher.MatchResource(Resource, other.Resource) && Matcher.MatchType(Type, other.Type);

        public override Sprite? GetSprite() => Matcher.SpriteResource(Resource);

        /// <summary>
        /// The arguments are fixed as length 0, target 1 and resource 2, whichever format is
        /// chosen. A format may leave some out, but a placeholder above 2 makes string.Format
        /// throw.
        /// </summary>
        public override string GetDescription() => string.Format(
            Matcher.GetCityFormat(Matcher.GetRequestLengthAsPath(Type), Target, Resource),
            LocalizationHelper.GetDescription(Type), Matcher.LocalizeTarget(Target), Matcher.LocalizeResource(Resource));
    }

    public class CompleteFacilityRequest : TaskDataTyped<CompleteFacilityRequest>, ITargetedTask<string>, IResourceTask
    {
        public string Resource { get; set; } = Matcher.NONE;
        public string Target { get; set; } = Matcher.NONE;

        public override bool Match(CompleteFacilityRequest other) =>
            Matcher.MatchPath(Target, other.Target) && Matcher.MatchResource(Resource, other.Resource);

        public override Sprite? GetSprite() => Matcher.SpriteResource(Resource);

        /// <summary>
        /// Without a length the numbers move down: target is 0 and resource is 1, so a city format
        /// can't be reused here.
        /// </summary>
        public override string GetDescription() =>
            string.Format(Matcher.GetFacilityFormat(Target, Resource), Matcher.LocalizeTarget(Target), Matcher.LocalizeResource(Resource));
    }

    public class Delivery : TaskDataTyped<Delivery>, ITargetedTask<string>, IResourceTask
    {
        public string Resource { get; set; } = Matcher.NONE;
        public string Source { get; set; } = Matcher.NONE;
        public string Target { get; set; } = Matcher.NONE;

        /// <summary>
        /// Source and target are not interchangeable: a delivery in the opposite direction is
        /// compared with its ends swapped.
        /// </summary>
        public override bool Match(Delivery other) =>
            Matcher.MatchPath(Target, other.Target) && Matcher.MatchPath(Source, other.Source) && Matcher.MatchResource(Resource, other.Resource);

        public override Sprite? GetSprite() => Matcher.SpriteResource(Resource);

        /// <summary>
        /// Here the resource comes first, as 0, then source 1 and target 2. Both places go through
        /// the same localization.
        /// </summary>
        public override string GetDescription() => string.Format(
            Matcher.GetDeliveryFormat(Resource, Source, Target),
            Matcher.LocalizeResource(Resource), Matcher.LocalizeTarget(Source), Matcher.LocalizeTarget(Target));
    }
}
