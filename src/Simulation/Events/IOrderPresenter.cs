namespace Simulation.Events;

/// <summary>Lets the screens from which the player orders something show that it is on its way.</summary>
public interface IOrderPresenter
{
    /// <param name="order">The thing that was ordered.</param>
    /// <param name="card">The card of the shop that waits, if it was one.</param>
    void Placed(Order order, string? card = null) { }

    /// <summary>Granted: nobody waits any more, and what the screens show of it is out of date.</summary>
    /// <param name="order">The thing that was ordered.</param>
    /// <param name="card">The card of the shop that waited, if it was one.</param>
    void Granted(Order order, string? card = null) { }

    /// <summary>The server has read the name that the player wants for the company.</summary>
    void CompanyNameTested(bool isAccepted) { }
}
