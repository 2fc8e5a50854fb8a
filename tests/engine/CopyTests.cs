/*
 * Copies a small tree, a panel with a label and a button, and checks that references, collections
 * and event handlers in the copy lead to the copy's own parts. The test clicks and changes only
 * the copy, then compares both trees. It runs with the original outside a scene and again inside
 * one, on a headless game that is disposed after the test case.
 */
using Xunit;

namespace Engine.Tests;

public sealed class CopyTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_is_wired_within_itself_and_leaves_the_original_alone(bool living)
    {
        var label = new Label();
        var button = new Button();
        var panel = new Panel { Label = label };
        var original = new SceneObject("Panel", panel);
        original.Add(new SceneObject("Label", label));
        original.Add(new SceneObject("Button", button));
        panel.Labels.Add(label);
        panel.Named["label"] = label;
        panel.Numbered.Add((label, 1));
        panel.Keys.Add("Open");

        // A method of the tree, a lambda that uses something in it, and one that only knows a list of its parts.
        Label[] labels = [label];
        button.Clicked += panel.CountClick;
        button.Clicked += () => label.Text += "a";
        // This lambda captures the array and not the label, so the copy must follow the array to
        // its elements to reach the new label.
        button.Clicked += () => labels[0].Text += "b";
        if (living) game.Game.Scenes.First.Add(original);
        var heardOutside = 0;
        // The counter is a local of the test and no part of the tree. It must stay 0 after the
        // copy is clicked, so this handler may not come along.
        if (living) button.Clicked += () => heardOutside++;

        var copy = original.Copy();
        var (newPanel, newLabel) = (copy.Get<Panel>()!, copy.GetBelow<Label>()[0]);
        copy.GetBelow<Button>()[0].Click();
        newPanel.Keys.Add("Close");
        newPanel.Closed.Complete(true);

        // Handlers run in the order they were added, so one click appends a and then b.
        Assert.Equal(("ab", 1), (newLabel.Text, newPanel.Clicks));
        Assert.Equal(("", 0, 0), (label.Text, panel.Clicks, heardOutside));
        // LABEL finds the entry stored as label, so the copied dictionary must keep its
        // case-insensitive comparer.
        Assert.All([newPanel.Label!, newPanel.Labels[0], newPanel.Named["LABEL"], newPanel.Numbered[0].Label], found => Assert.Same(newLabel, found));
        Assert.Equal(["Open"], panel.Keys);
        Assert.False(panel.Closed.IsCompleted);
    }

    sealed class Label : Component
    {
        public string Text { get; set; } = "";
    }

    sealed class Button : Component
    {
        public event Action? Clicked;

        public void Click() => Clicked?.Invoke();
    }

    sealed class Panel : Component
    {
        public Label? Label { get; set; }

        public List<Label> Labels { get; } = [];

        public Dictionary<string, Label> Named { get; } = new(StringComparer.OrdinalIgnoreCase);

        public List<(Label Label, int Number)> Numbered { get; } = [];

        public HashSet<string> Keys { get; } = [];

        public Completion<bool> Closed { get; } = new();

        public int Clicks { get; private set; }

        public void CountClick() => Clicks++;
    }
}
