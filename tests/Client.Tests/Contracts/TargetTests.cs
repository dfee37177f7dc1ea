/*
 * Checks that a contract's target filter, bound to a facility, gives the facility's own localized
 * name; the test for emptiness keeps two blank names from passing as equal.
 */
using Client.Samples;
using Client.Tests.Widgets;
using Simulation.Contracts.Conditions;

namespace Client.Tests.Contracts;

public sealed class TargetTests : WidgetTest
{
    [Test]
    public void AContractNamesItsTargetAsTheMapDoes()
    {
        var company = Sample.Company(level: 8);
        var target = company.FacilityList[0];

        var name = new RequireTargetFilter().CreateWorldBinded(target).GetTargetName(company);

        Assert.That(name, Is.Not.Empty.And.EqualTo(target.GetLocalizedName()));
    }
}
