/*
 * Picks a picture by amount: 9 tickets show the single one, 10 to 24 ticket-2, 25 or more
 * ticket-3.
 */
using Engine.Pictures;

namespace Client.LiveEvents;

/// <summary>How an amount of tickets looks.</summary>
public static class EventTickets
{
    private const int Fan = 10, Pile = 25;

    public static Sprite GetPicture(int amount = 1) => new(amount >= Pile ? "thing/ticket-3" : amount >= Fan ? "thing/ticket-2" : "thing/ticket");
}
