/*
 * Tells how far a notice's number has come, Unknown by default.
 */
namespace Client.Services.Notifications;

public enum NoticeStatus { Unknown, Scheduled, Delivered }
