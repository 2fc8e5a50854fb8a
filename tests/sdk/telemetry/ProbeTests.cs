/*
 * Checks three helpers beneath telemetry by themselves: the choice of a target frame rate, the
 * memory figures of the real machine, and the complaints of the reporter used in the editor. Each
 * test starts a headless game first and then calls the helper directly, without a telemetry
 * module.
 */
using Engine;
using Kestrune.Telemetry.Editor;
using Kestrune.Telemetry.Helpers;
using Platform;
using Xunit;

namespace Tests.Sdk.Telemetry;

public sealed class ProbeTests
{
    /// <summary>
    /// The target is the nominal rate divided by the smallest whole number that brings it down to
    /// the wanted one: 143 counts as 144, whose half, 72, exceeds 60, so a third, 48, is taken. A
    /// wanted or told rate of zero or less gives 30.
    /// </summary>
    [Theory]
    [InlineData(60, 90, 45)]
    [InlineData(60, 120, 60)]
    [InlineData(-1, 60, 30)]
    [InlineData(60, 0, 30)]
    [InlineData(0, 60, 30)]
    [InlineData(60, 143, 48)]
    [InlineData(60, 239, 60)]
    public void The_target_divides_the_rate_that_the_screen_is_sold_with(int wanted, int told, int target)
    {
        using var game = HeadlessGame.Start();
        Assert.Equal(target, TargetFrameRateHelper.GetActualTargetFrameRate(wanted, ScreenRefresh.Nominal(told)));
    }

    [Fact]
    public void The_memory_figures_are_this_machines()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere they come from the base library.");
        using var game = HeadlessGame.Start();
        Assert.InRange((double)new MemoryHelper().GetUsedMemoryInBytes() / Environment.WorkingSet, 0.5, 2);
        // The figure is padded with blanks and followed by its unit, so it is picked as the second
        // field from the end.
        var told = File.ReadLines("/proc/meminfo").Single(line => line.StartsWith("MemAvailable:")).Split(' ')[^2];
        Assert.InRange(new MemoryHelper().GetAvailableMemoryInBytes() / 1024 / double.Parse(told), 0.5, 2);
    }

    [Theory]
    [InlineData("table", "pier", "")]
    [InlineData("_my table", "pier", "Invalid attribute name '_my table'.")]
    [InlineData("table", "pier ", "Invalid attribute value 'pier '.")]
    public void An_editor_points_out_what_the_service_would_refuse(string attribute, string value, string complaint)
    {
        using var game = HeadlessGame.Start();
        var reporter = new EditorReporter(Kestrune.Logging.Log.Logger);
        reporter.SetEnabled(true);
        reporter.StartTrace("deal");
        reporter.SetAttribute("deal", attribute, value);
        // An empty complaint stands for a journal without lines, which is what the acceptable pair
        // must leave.
        Assert.Equal(complaint, game.Lines.Select(line => line.Text).LastOrDefault(""));
    }
}
