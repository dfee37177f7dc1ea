/*
 * Draws the project's tasks and carries out what the player does with them: take, abandon or
 * collect. RefreshTasks reads the project anew, fills the banner with the running task and lists
 * the offers below it. Taking a task runs from SelectTask through the context menu to ConfirmTask,
 * which tells the server and changes nothing on the page; the page follows when an alliance event
 * calls RefreshTasks. Abandoning goes through a menu as well, but remembers the given-up task so
 * that the banner can block its key meanwhile.
 */
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances.Projects;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances.Projects;

public sealed partial class UIAlliancesProject
{
    public RowList<UILoopGridItemAllianceTask> TaskLoopGridView = null!;
    public Banner ActiveTask = null!;
    public Image ActiveTaskImage = null!;
    public Label ActiveDetailsText = null!;
    public Key ActiveClaimButton = null!, ActiveAbandonButton = null!;

    /// <summary>The player has paid for it, and it stays until the server has answered.</summary>
    private TaskProgressData? _givenUpTask;

    /// <summary>
    /// Whether the green key gets an action is decided as the menu opens: with a task in progress
    /// it gets null, so a second one can't be taken from here.
    /// </summary>
    public static void SelectTask(TaskData task, UiRect rect) => ContextMenu.Show(new()
    {
        Target = rect,
        Pivot = UIPivot.Bottom,
        MessageText = Texts.Translate(task.Info.NameKey),
        MessageSubText = task.Describe(),
        GreenButtonText = Texts.Translate("Alliance/SELECT_TEXT"),
        GreenButtonAction = Project?.TaskInProgress is null ? () => ConfirmTask(task) : null,
    });

    public static void ConfirmTask(TaskData task)
    {
        Send.AllianceTaskSelect(task);
        ContextMenu.Hide();
        Play(UIAudioTypes.Confirm);
    }

    /// <summary>
    /// The task and the fee are captured when the menu opens, and Abandon works with these even if
    /// the project has moved on by then.
    /// </summary>
    public void AbortTask(UiRect rect)
    {
        if (Project?.TaskInProgress is not { } task) return;

        var fee = Rules.AllianceProject.TaskAbandonNotesCost;
        ContextMenu.Show(new()
        {
            Target = rect,
            Pivot = UIPivot.Bottom,
            MessageText = Texts.Translate("Alliance/ABANDON_TASK_TEXT"),
            RedButtonText = Texts.Translate("General/CONFIRM_PURCHASE_TITLE") + (task.IsExpired ? "" : $" <sprite=0>{fee}"),
            RedButtonAction = Abandon,
        });

        void Abandon()
        {
            // First: the offer of notes must not open behind the menu.
            ContextMenu.Hide();
            // The last lorry may have arrived while the player was asked.
            if (task.IsComplete) return;
            // An expired task costs nothing, so the payment is skipped for it. If the payment
            // returns false, nothing is sent and the task goes on.
            if (!task.IsExpired && !PlayerData.Client!.TryPayNotes(fee, fromSource: "")) return;

            Send.AllianceTaskAbandon();
            // Must be set before RefreshTasks, which compares the running task with it to disable
            // the abandon key. Otherwise the player could pay twice while the answer is under way.
            _givenUpTask = task;
            RefreshTasks();
            Play(UIAudioTypes.TradeDealCancel);
        }
    }

    public void CompleteTask()
    {
        Send.AllianceTaskCollect();
        // Blocks a second tap. The next ShowActiveTask makes the key usable again.
        ActiveClaimButton.Button.Interactable = false;
        Play(UIAudioTypes.ContractCompletedGold);
    }

    public void RefreshTasks()
    {
        if (Project is not { } project) return;

        ActiveTask.SetActive(project.TaskInProgress is not null);
        if (project.TaskInProgress is { } running) ShowActiveTask(project, running);
        TaskLoopGridView.Filling(top: project.TaskInProgress is null ? 0 : BannerHeight + Frame.Gap);
        // The one that was taken stands above.
        TaskLoopGridView.Show(project.Tasks.FindAll(task => !IsSame(task, project.TaskInProgress)),
            static (tile, task) => tile.SetItemData(task, () => SelectTask(task, tile.Get<UiRect>()!)));
    }

    /// <summary>
    /// Offers and the running task are matched by type, level and product, so two offers that
    /// differ in product alone stay apart. With no running task nothing matches and the whole list
    /// is shown.
    /// </summary>
    private static bool IsSame(TaskData offer, TaskData? running) =>
        running is not null && (offer.Type, offer.Variant.Level, offer.RelatedProductType) == (running.Type, running.Variant.Level, running.RelatedProductType);

    private void ShowActiveTask(PlayerAllianceProject project, TaskProgressData task)
    {
        (ActiveTask.Tone, ActiveTaskImage.Sprite) = (task.GetTone(), task.GetSprite());
        ActiveTask.Name.Text = Texts.Translate(task.Info.NameKey);
        ActiveDetailsText.Edged(task.GetTone());
        WriteTaskDetails(project, task);

        ActiveAbandonButton.SetActive(!task.IsComplete);
        ActiveAbandonButton.Button.Interactable = task != _givenUpTask;
        ActiveClaimButton.SetActive(task.IsComplete);
        ActiveClaimButton.Button.Interactable = true;
    }

    private void WriteTaskDetails(PlayerAllianceProject project, TaskProgressData task)
    {
        // Surplus is cut off: 130 delivered of 100 reads as 100.
        var progress = LocalizationHelper.FormatInt(Math.Clamp(task.CurrentProgress, 0, task.RequiredAmount));
        // Completion outweighs expiry: a task that was finished and has since run out still shows
        // its progress, not the failure.
        ActiveTask.Sentence.Text = task is { IsExpired: true, IsComplete: false }
            ? Texts.Translate("Contracts/FAILED")
            : Term.Of(task.Info.ProgressKey, progress, LocalizationHelper.FormatInt(task.RequiredAmount), task.GetCargoName()).Text;

        // Finished and expired tasks show zero instead of a time that no longer matters.
        var left = task.IsComplete || task.IsExpired ? QelTimespan.Zero : task.GetTimeLeft();
        var supplies = task.Variant.AllianceCurrencyReward.AsAlliancePrices()
            .Where(static part => part.Amount > 0)
            .Select(static part => $" {part.Currency.GetTextSprite()}{part.Amount}");
        ActiveDetailsText.Text =
            $"<sprite=4>{left.ToStringLocalizedReadableShortPartial()}\n<sprite=16>{task.GetPoints(project)}{string.Concat(supplies)}";
    }
}
