/*
 * Holds the calendar's rewards by month, with one container for each day. Months are compared by
 * number alone, so the year of a date plays no part.
 */
namespace Simulation.Rewards;

public static partial class RewardParameters
{
    public class CalendarDailyRewards
    {
        public List<Month> Months = [];
        public int ReclaimPrice;

        /// <summary>
        /// Builds a new list; a reference to the old one keeps the old order.
        /// </summary>
        public void Sort() => Months = [.. Months.OrderBy(month => month.MonthInt)];

        /// <summary>The rewards of a month, one for each day.</summary>
        public class Month
        {
            /// <summary>February needs 29 rewards.</summary>
            public const int LEAP_YEAR = 2024;

            /// <summary>1 to 12.</summary>
            public int MonthInt;

            /// <summary>
            /// Counted from zero, so the reward of the 1st is at index 0.
            /// </summary>
            public RewardContainer[] Rewards = null!;

            public Month() { }

            public Month(int month)
            {
                MonthInt = month;
                Rewards = new RewardContainer[DateTime.DaysInMonth(LEAP_YEAR, month)];
                // Each day gets its own object, so changing one leaves the others alone.
                for (var day = 0; day < Rewards.Length; day++) Rewards[day] = new(new CoinsReward());
            }

            public DateTime GetAsDate() => new(LEAP_YEAR, MonthInt, 1);

            public bool IsInFuture(DateTime date) => date.Month < MonthInt;
            /// <summary>
            /// In December, January counts as past and not as coming.
            /// </summary>
            public bool IsInPast(DateTime date) => date.Month > MonthInt;
            public bool IsCurrent(DateTime date) => date.Month == MonthInt;
        }
    }
}
