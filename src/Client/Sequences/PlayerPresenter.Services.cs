/*
 * Hands the company's score and optional region to the social services.
 */
using Client.Services.Platform;

namespace Client.Sequences;

internal sealed partial class PlayerPresenter
{
    public void ScoreChanged(long score, string? region) => SocialServicesManager.ReportCompanyScore(score, region);
}
