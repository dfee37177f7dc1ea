namespace Client.Tutorial;

/// <summary>The terms of a question. One that is missing hides its text.</summary>
public readonly record struct TutorialConfirmDialogKeys(
    string? HeaderKey, string? ContentKey, string? SubContentKey, string? ButtonAcceptKey, string? ButtonDeclineKey);
