/*
 * Names three kinds of notice; an unset value is Reminder.
 */
namespace Client.Services.Notifications;

public enum NoticeKind { Reminder, Achievement, Copied }
