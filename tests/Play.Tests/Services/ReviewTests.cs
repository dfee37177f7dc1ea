/*
 * Covers two ways in which the platform's review fails after the player says yes in the survey: no
 * ticket comes, or the launch reports false. FailingReviews takes the place of
 * OutsideServices.Reviews for that. In both cases the page about the game must open, the thanks
 * follow once it is closed, and the answer is kept.
 */
using Client.Options;
using Client.Services.Platform;

namespace Play.Tests.Services;

public sealed class ReviewTests : PlayedTest
{
    [TestCase(false, "DYLTG GetReviewFlow Error")]
    [TestCase(true, "DYLTG StartReviewFlow error")]
    public void AReviewThatFailsLeadsToThePageAboutTheGameAndThenToTheThanks(bool hasTicket, string complaint)
    {
        var reviews = new FailingReviews(hasTicket);
        var pilot = Start(new PilotOptions { Company = 6, Prepare = () => OutsideServices.Reviews = reviews });
        var survey = DoYouLikeTheGameSurveyManager.Instance;
        survey.ShowSurveyDialog(forceDialog: true);

        pilot.Click("Survey/YES");
        reviews.Launch.SetResult(false);
        pilot.Sees("Pages/ABOUT_TITLE");
        pilot.Expect(complaint);
        pilot.Click("Pages/ABOUT_TITLE > CloseKey");
        pilot.Sees("Survey/THANKS");
        pilot.Click("General/OK_TEXT");

        Assert.That((survey.SurveyAnswered, pilot.Owner.AppReviewPromptedRateSelected), Is.EqualTo((true, true)));
    }

    private sealed class FailingReviews(bool hasTicket) : IReviewService
    {
        /// <summary>
        /// Stays pending until the test sets its result, so the launch can be answered after the
        /// click on yes.
        /// </summary>
        public TaskCompletionSource<bool> Launch { get; } = new();

        public Task<string?> RequestReviewFlow() => Task.FromResult(hasTicket ? "ticket" : null);
        public Task<bool> LaunchReviewFlow(string ticket) => Launch.Task;
    }
}
