/*
 * Drives the form that HelpPages builds. OnCreated fills the named inputs from the draft, and a
 * click on "Send" checks both, shows complaints beside them or passes the draft to ZendeskSupport.
 * A number in return goes to the sent callback.
 */
using System.Net.Mail;
using Engine;

namespace Platform;

/// <summary>Checks what the player has written and sends it. When that fails, the text stays for another try.</summary>
sealed class RequestForm(ZendeskSupport support, HelpPages pages, RequestDraft begun, Action<int> sent) : Component
{
    const int LongestMessage = 2000;
    const int LongestEmail = 254;

    TextInput message = null!;
    TextInput email = null!;
    Button send = null!;

    public bool IsSending { get; private set; }

    /// <summary>
    /// The key stays that of the begun draft, so every retry carries the same one. Trimming makes a
    /// message of blanks count as empty.
    /// </summary>
    public RequestDraft Draft => begun with { Email = email.Text.Trim(), Message = message.Text.Trim() };

    protected override void OnCreated()
    {
        message = Field("Message", begun.Message);
        email = Field("Email", begun.Email);
        send = Object.Find("Send")!.OnClick(Send).Get<Button>()!;
    }

    TextInput Field(string name, string text)
    {
        var field = Object.Find(name)!.Get<TextInput>()!;
        field.Text = text;
        field.Changed += _ => field.Complaint = null;
        return field;
    }

    async void Send()
    {
        var draft = Draft;
        message.Complaint = draft.Message switch
        {
            "" => pages.Text("NoMessage"),
            { Length: > LongestMessage } => string.Format(pages.Text("TooLongMask"), LongestMessage),
            _ => null,
        };
        // The e-mail may be left empty; one that is given must parse and have at most 254
        // characters.
        var reachable = draft.Email == "" || (draft.Email.Length <= LongestEmail && MailAddress.TryCreate(draft.Email, out _));
        email.Complaint = reachable ? null : pages.Text("BadEmail");
        if (message.Complaint != null || !reachable) return;

        SetSending(true);
        var number = await support.Send(draft.Key, draft.Email, draft.Message);
        // The page may have been destroyed during the wait, and then its inputs must not be
        // touched.
        if (!this.Exists()) return;
        SetSending(false);
        if (number is { } kept) sent(kept);
        else message.Complaint = pages.Text("NotSent");
    }

    void SetSending(bool sending)
    {
        IsSending = sending;
        // "Back" is locked too, matching HelpWindow.Back, which does nothing while IsSending is
        // true.
        send.Interactable = message.Interactable = email.Interactable = Object.Find("Back")!.Get<Button>()!.Interactable = !sending;
    }
}
