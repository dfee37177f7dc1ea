/*
 * Extends a project task with its colour, picture and description. Tasks with IsForOffice set take
 * picture and cargo name from their product, the others get a picture by task type and no cargo
 * name.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Alliances.Projects;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Alliances.Projects;

/// <summary>How a task of the project is shown, offered or running.</summary>
internal static class TaskLook
{
    public static Tone GetTone(this TaskData task) => task.Type == Parameters.AllianceProjectTaskType.PremiumTask ? Tone.Purple : Tone.Teal;

    /// <summary>
    /// The name of the task type is the key into the configured looks. Without a match the result
    /// is null.
    /// </summary>
    public static Sprite? GetSprite(this TaskData task) => task.IsForOffice
        ? ObjectParams.Current.GetTransportableSprite(task.RelatedProductType!)
        : ObjectParams.Current.AllianceTasks.Find(look => look.ID == $"{task.Type}")?.Sprite;

    /// <summary>
    /// Amount and cargo name are passed for each task. For one without cargo the second value is
    /// empty.
    /// </summary>
    public static string Describe(this TaskData task) => Term.Of(task.Info.TooltipKey, LocalizationHelper.FormatInt(task.RequiredAmount), task.GetCargoName()).Text;

    /// <summary>Empty for a task that is about no cargo.</summary>
    public static string GetCargoName(this TaskData task) =>
        task.IsForOffice ? LocalizationHelper.InSentence(LocalizationHelper.GetResourceName(task.RelatedProductType!)) : "";
}
